import { useMutation } from '@tanstack/react-query';

import {
  FollowProfileDocument,
  UnfollowProfileDocument,
  type GetPublicProfilePageQuery,
  type IsFollowingProfileQuery,
  type PublicProfileFragment,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { optimisticUpdate } from '#/core/query/optimisticUpdate';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { getCurrentRouteName } from '#/navigation/getCurrentRouteName';
import { reportFailure } from '#/services/toast/reportFailure';
import { patchPage } from '#/transformers/profile/profilePageUpdates';
import { useFollowAnalytics, type FollowInfo } from './useFollowAnalytics';

interface Follow {
  followeeId?: number | null;
  /** As the caller shows it. */
  isFollowing: boolean;
  followInfo: FollowInfo;
}

const patchProfile =
  (patch: (profile: PublicProfileFragment) => Partial<PublicProfileFragment>) =>
  (cached: GetPublicProfilePageQuery) =>
    patchPage(cached, ({ profile }) => ({ profile: { ...profile, ...patch(profile) } }));

const countOn = (
  statistics: PublicProfileFragment['statistics'],
  field: 'followers' | 'followees',
  step: number,
) => statistics && { ...statistics, [field]: Math.max((statistics[field] ?? 0) + step, 0) };

/** Follows somebody or stops it. Every button and count of the two shows it at once. */
export function useToggleFollow({ followeeId, isFollowing, followInfo }: Follow) {
  const { t } = useLocalization();
  const profileId = useActiveProfileId();
  const { trackProfileFollowedEvent, trackProfileUnfollowedEvent } = useFollowAnalytics();
  const mutationKey = ['ToggleFollow', { profileId, followeeId }];

  const { mutateAsync, isPending } = useMutation({
    mutationKey,
    // One after the other, so that the last press is the one that counts.
    scope: { id: `follow-${followeeId}` },
    mutationFn: (follows: boolean): Promise<unknown> =>
      follows
        ? obluneFetch(FollowProfileDocument, {
            input: { profileId: profileId!, followeeIds: [followeeId!] },
          })()
        : obluneFetch(UnfollowProfileDocument, {
            input: { profileId: profileId!, followeeId: followeeId! },
          })(),
    async onMutate(follows) {
      const step = follows ? 1 : -1;
      const key = operationKey('isFollowingProfile', { profileId, followeeId });
      await queryClient.cancelQueries({ queryKey: key });
      queryClient.setQueryData<IsFollowingProfileQuery>(
        key,
        (known) => known ?? { isFollowingProfile: !follows },
      );
      return optimisticUpdate([
        { key, update: () => ({ isFollowingProfile: follows }) },
        {
          key: operationKey('GetPublicProfilePage', { profileId: followeeId }),
          update: patchProfile(({ statistics }) => ({
            isFollowing: follows,
            statistics: countOn(statistics, 'followers', step),
          })),
        },
        {
          key: operationKey('GetPublicProfilePage', { profileId }),
          update: patchProfile(({ statistics }) => ({ statistics: countOn(statistics, 'followees', step) })),
        },
      ]);
    },
    onSuccess(_answer, follows) {
      if (follows) {
        const place = { followed_profile_id: followeeId, screen_source: getCurrentRouteName() };
        trackProfileFollowedEvent({ ...place, ...followInfo });
      } else {
        trackProfileUnfollowedEvent({ unfollowed_profile_id: followeeId, ...followInfo });
      }
    },
    onError(error, follows, change) {
      change?.rollback();
      reportFailure(
        `[Follow] ${follows ? 'Follow' : 'Unfollow'} failed`,
        { error, followeeId },
        t('common.errors.tryAgain'),
      );
    },
    async onSettled(_answer, _error, _follows, change) {
      // The answer to a first press must not undo what a second one already shows.
      if (queryClient.isMutating({ mutationKey }) > 1) return;
      await change?.settle();
      await Promise.all(
        ['PaginatedPublicProfileFollows', 'GetPublicProfileFollows'].map((name) =>
          queryClient.invalidateQueries({ queryKey: operationKey(name, { profileId: followeeId }) }),
        ),
      );
    },
  });

  return {
    isLoading: isPending,
    async onToggleFollow() {
      if (!followeeId || !profileId) return;
      // A failure has already been reported.
      await mutateAsync(!isFollowing).catch(() => {});
    },
  };
}
