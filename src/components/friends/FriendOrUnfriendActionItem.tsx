import { FriendshipStatus } from '#/api/oblune/graphql/generated';
import { ActionSheet } from '#/components/sheets/ActionSheet';
import { useAddFriend } from '#/hooks/friends/useAddFriend';
import { useRemoveFriend } from '#/hooks/friends/useRemoveFriend';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGetPublicProfile } from '#/hooks/profiles/useGetPublicProfile';
import { transformPublicProfileToDetailedFriend } from '#/transformers/friend/detailedFriend';

interface Props {
  profileId: number;
  /** Where the sheet was opened, for the analytics. */
  source?: string;
}

export function FriendOrUnfriendActionItem({ profileId, source = 'unknown' }: Props) {
  const { t } = useLocalization();
  const { data: profile, isError, refetch } = useGetPublicProfile({ profileId });
  const { addFriend } = useAddFriend();
  const { removeFriend } = useRemoveFriend();
  const friendshipStatus = profile?.friendshipStatus ?? null;
  const isFriend = friendshipStatus === FriendshipStatus.MUTUAL;
  const isAsked = friendshipStatus === FriendshipStatus.PENDING;

  const press = () => {
    if (!profile) return;
    if (isFriend || isAsked) removeFriend({ profileId, friendshipStatus });
    else {
      addFriend({
        friend: transformPublicProfileToDetailedFriend(profile),
        source,
        showSuccessToast: true,
        openNewFriendScreen: true,
      });
    }
  };
  const action = isFriend ? 'remove' : isAsked ? 'cancelRequest' : 'add';
  if (isError && !profile)
    return <ActionSheet.Item label={t('common.tryAgain')} staysOpen onPress={() => void refetch()} />;
  return (
    <ActionSheet.Item
      label={t(profile ? `chats.channelActions.friend.${action}` : 'labels.loading')}
      destructive={isFriend || isAsked}
      disabled={!profile}
      onPress={press}
    />
  );
}
