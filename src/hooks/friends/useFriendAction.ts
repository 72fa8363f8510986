import { FriendshipStatus } from '#/api/oblune/graphql/generated';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { ProfileFriend } from '#/transformers/friend/types';
import { useAddFriend } from './useAddFriend';
import { useFriendActionSheet } from './useFriendActionSheet';

export interface FriendActionInput {
  profileFriend: ProfileFriend;
  /** The person's friendship with the user. */
  friendshipStatus: FriendshipStatus | null;
  /** Where the button stands, for the analytics. */
  source: string;
  /** The channel whose members are listed. */
  chatChannelExternalId?: string;
}

/** What the friend button says and does. */
export function useFriendAction({
  profileFriend,
  friendshipStatus,
  source,
  chatChannelExternalId,
}: FriendActionInput) {
  const { t } = useLocalization();
  const { addFriend } = useAddFriend();
  const openFriendActionSheet = useFriendActionSheet();
  const activeProfileId = useActiveProfileId();
  const isMutual = friendshipStatus === FriendshipStatus.MUTUAL;
  const isPending = friendshipStatus === FriendshipStatus.PENDING;

  const add = () => addFriend({ friend: profileFriend, source, chatChannelExternalId });
  const getLabel = () => {
    if (isMutual) return t('profileFriends.actionButton.friendLabel');
    return t(`profileFriends.actionButton.${isPending ? 'requestSentLabel' : 'addLabel'}`);
  };
  const getAction = () => {
    if (isMutual) return () => openFriendActionSheet(profileFriend);
    return isPending ? undefined : add;
  };

  return {
    isMutual,
    isPending,
    isOwnProfile: profileFriend.profileId === activeProfileId,
    label: getLabel(),
    handlePress: getAction(),
  };
}
