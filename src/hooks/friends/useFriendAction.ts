import { useState } from 'react';

import { FriendshipStatus } from '#/api/oblune/graphql/generated';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformProfileFriendToDetailedFriend } from '#/transformers/friend/detailedFriend';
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
  const isAsked = friendshipStatus === FriendshipStatus.PENDING;
  // Until the list has been reloaded with what the backend says.
  const [pending, setPending] = useState({ status: friendshipStatus, isSet: isAsked });
  if (pending.status !== friendshipStatus) setPending({ status: friendshipStatus, isSet: isAsked });

  const isMutual = friendshipStatus === FriendshipStatus.MUTUAL;
  const isPending = isAsked || pending.isSet;
  const setIsPending = (isSet: boolean) => setPending({ status: friendshipStatus, isSet });

  const add = () => {
    setIsPending(true);
    addFriend({
      friend: transformProfileFriendToDetailedFriend(profileFriend),
      source,
      chatChannelExternalId,
      onError: () => setIsPending(false),
    });
  };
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
