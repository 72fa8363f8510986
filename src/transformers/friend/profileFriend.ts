import type { ProfileFriendFragment } from '#/api/oblune/graphql/generated';
import type { PublicProfile } from '#/transformers/profile/types';
import type { ProfileFriend } from './types';

export const transformProfileFriendFragment = (friend: ProfileFriendFragment): ProfileFriend => ({
  profileId: friend.profileId,
  displayName: friend.displayName,
  handle: friend.handle,
  picture: friend.picture,
  avatarColourMix: friend.avatarColourMix,
  isOnline: friend.isOnline,
  watcherFriendshipStatus: friend.watcherFriendshipStatus,
});

export const transformPublicProfileToProfileFriend = (profile: PublicProfile): ProfileFriend => ({
  profileId: profile.id,
  displayName: profile.name,
  handle: profile.handle,
  picture: profile.picture,
  avatarColourMix: profile.avatarColourMix,
});
