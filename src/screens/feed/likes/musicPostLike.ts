import type { PublicProfileFragment } from '#/api/oblune/graphql/generated';
import { formatDateDistance } from '#/transformers/formatting/moments';
import { formatMusicScore, getHasMusicScore } from '#/transformers/formatting/numbers';
import { requestedBy } from '#/transformers/friend/requestedBy';
import type { DetailedFriend, ProfileFriend } from '#/transformers/friend/types';

/** Somebody who likes a post or a reply. */
export type MusicPostLike = Pick<
  ProfileFriend,
  'profileId' | 'picture' | 'handle' | 'musicScore' | 'friendshipStatus' | 'avatarColourMix'
> & { name: string };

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
  isOnline: false,
  watcherFriendshipStatus: like.friendshipStatus,
});

export const transformMusicPostLikeToDetailedFriend = (like: MusicPostLike): DetailedFriend => ({
  profileId: like.profileId,
  displayName: like.name,
  picture: like.picture,
  avatarColourMix: like.avatarColourMix,
  chatChannels: [],
  lastSeen: formatDateDistance({ date: new Date(), suffix: 'ago' }),
  friendshipStatus: like.friendshipStatus,
  requestedBy: requestedBy('user', like.friendshipStatus),
  isOnline: false,
  unlocked: false,
  musicScore: like.musicScore ?? 0,
  formattedMusicScore: formatMusicScore(like.musicScore),
  hasMusicScore: getHasMusicScore(like.musicScore),
});
