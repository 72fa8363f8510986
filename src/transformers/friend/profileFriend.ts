import type { ProfileFriendFragment } from '#/api/oblune/graphql/generated';
import type { PublicProfile } from '#/transformers/profile/types';
import type { Viewer } from '#/transformers/viewers/viewer';
import type { ProfileFriend } from './types';

export const transformProfileFriendFragment = (friend: ProfileFriendFragment): ProfileFriend => ({
  profileId: friend.profileId,
  displayName: friend.displayName,
  handle: friend.handle,
  picture: friend.picture ?? null,
  friendshipStatus: friend.friendshipStatus ?? null,
  watcherFriendshipStatus: friend.watcherFriendshipStatus ?? null,
  isOnline: friend.isOnline,
  avatarColourMix: friend.avatarColourMix,
  musicScore: friend.musicScore ?? null,
});

export const transformPublicProfileToProfileFriend = (profile: PublicProfile): ProfileFriend => ({
  profileId: profile.id,
  displayName: profile.name,
  handle: profile.handle,
  picture: profile.picture,
  friendshipStatus: profile.friendshipStatus,
  watcherFriendshipStatus: profile.friendshipStatus,
  isOnline: profile.isOnline,
  avatarColourMix: profile.avatarColourMix,
  musicScore: profile.musicScore,
});

export const transformProfileViewerToProfileFriend = (viewer: Viewer): ProfileFriend => ({
  profileId: viewer.profileId,
  displayName: viewer.displayName,
  handle: viewer.handle,
  picture: viewer.picture ?? null,
  friendshipStatus: viewer.friendshipStatus,
  watcherFriendshipStatus: viewer.friendshipStatus,
  isOnline: viewer.isOnline,
  avatarColourMix: viewer.avatarColourMix,
  musicScore: viewer.musicScore,
});
