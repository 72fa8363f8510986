import { useGetPublicProfilePageQuery, useIsFollowingProfileQuery } from '#/api/oblune/graphql/generated';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { FollowInfo } from '#/hooks/profiles/useFollowAnalytics';
import { useToggleFollow } from '#/hooks/profiles/useToggleFollow';
import { useReadState } from '#/hooks/query/useReadState';
import { useSingleTap } from '#/hooks/state/useSingleTap';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { confirm } from '#/services/dialogs/confirm';
import { formatHandle } from '#/transformers/formatting/names';
import type { ComponentProps } from 'react';

interface Props extends Omit<ComponentProps<typeof ObluneMonoButton>, 'onPress' | 'label'> {
  followeeId: number;
  followeeHandle?: string;
  followInfo: FollowInfo;
  sizeVariant?: 'large' | 'small';
}

const SKELETONS = { large: { width: 82, height: 37 }, small: { width: 70, height: 27 } };

/** Undefined until it is known, null when it can't be read. What the profile's page said holds until it is. */
function useIsFollowing(followeeId: number) {
  const profileId = useActiveProfileId();
  const { data: page } = useGetPublicProfilePageQuery({ profileId: followeeId }, { enabled: false });
  const known = page?.publicProfilePage?.profile.isFollowing;
  const follows = useIsFollowingProfileQuery(
    { profileId: profileId ?? 0, followeeId },
    {
      enabled: !!profileId && profileId !== followeeId,
      refetchOnMount: 'always',
      placeholderData: typeof known === 'boolean' ? { isFollowingProfile: known } : undefined,
    },
  );
  const isUnknown = useReadState(follows) === 'waiting';
  return isUnknown ? undefined : (follows.data?.isFollowingProfile ?? known ?? null);
}

/** Follows somebody, or stops it after a question. The user's own profile has none. */
export function FollowButton({
  followeeId,
  followeeHandle,
  followInfo,
  sizeVariant = 'large',
  ...buttonProps
}: Props) {
  const { t } = useLocalization();
  const profileId = useActiveProfileId();
  const isFollowing = useIsFollowing(followeeId);
  const { onToggleFollow } = useToggleFollow({ followeeId, isFollowing: !!isFollowing, followInfo });
  const singleTap = useSingleTap();
  if (followeeId === profileId || isFollowing === null) return null;
  if (isFollowing === undefined) return <Skeleton {...SKELETONS[sizeVariant]} radius="round" />;

  const press = async () => {
    const isSure =
      !isFollowing ||
      (await confirm({
        title: t('followButton.requestUnfollow.title', { handle: formatHandle(followeeHandle) }),
        cancelLabel: t('followButton.requestUnfollow.cancel'),
        action: { text: t('followButton.requestUnfollow.confirm') },
      }));
    if (isSure) await onToggleFollow();
  };
  return (
    <ObluneMonoButton
      label={t(isFollowing ? 'followButton.followingButton' : 'followButton.followButton')}
      colorVariant={isFollowing ? 'secondary' : 'primary'}
      haptic={isFollowing ? 'notificationWarning' : 'notificationSuccess'}
      size={sizeVariant === 'large' ? 'medium' : 'small'}
      {...buttonProps}
      onPress={() => singleTap(() => void press())}
    />
  );
}
