import type { FriendshipStatus, PublicProfileFragment } from '#/api/oblune/graphql/generated';
import type { ProfileFriend } from '#/transformers/friend/types';

export interface MusicPostLike extends Omit<ProfileFriend, 'displayName'> {
  name: string;
  musicScore: number | null;
  friendshipStatus: FriendshipStatus | null;
}

export const transformPublicProfileToMusicPostLike = (profile: PublicProfileFragment): MusicPostLike => ({
  profileId: profile.id,
  picture: profile.picture ?? null,
  name: profile.name,
  handle: profile.handle,
  musicScore: profile.musicScore ?? null,
  friendshipStatus: profile.friendshipStatus ?? null,
  avatarColourMix: profile.avatarColourMix,
});

export const transformMusicPostLikeToProfileFriend = ({ name, ...like }: MusicPostLike): ProfileFriend => ({
  ...like,
  displayName: name,
});
