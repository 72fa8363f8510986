import type {
  AnonymousFriendFragment,
  FriendFragment,
  GetFriendRequestsQuery,
} from '#/api/oblune/graphql/generated';
import { transformChatChannels } from '#/transformers/chat-channel/chatChannel';
import type { City } from '#/transformers/formatting/cities';
import { formatDateDistance, getAge } from '#/transformers/formatting/moments';
import { formatMusicScore, getHasMusicScore } from '#/transformers/formatting/numbers';
import type { HomeCard } from '#/transformers/home/types';
import type { AnyProfile, PublicProfile } from '#/transformers/profile/types';
import { getProfileColourId } from '#/utils/profileColours';
import { requestedBy } from './requestedBy';
import type { AnonymousFriend, DetailedFriend, ProfileFriend } from './types';

const formatLastSeen = (moment: string | null | undefined) =>
  formatDateDistance({
    date: moment ?? new Date(),
    suffix: 'ago',
    justNowTokens: ['xSeconds', 'xMinutes'],
  });

const JUST_NOW = formatLastSeen(null);
const NO_MUSIC_SCORE = { musicScore: null, formattedMusicScore: null, hasMusicScore: false };

const transformCommonFields = (friend: FriendFragment | AnonymousFriendFragment) => ({
  picture: friend.picture ?? null,
  chatChannels: transformChatChannels(friend.chatChannels ?? []),
  lastSeen: formatLastSeen(friend.friendshipCreatedAt),
  friendshipStatus: friend.friendshipStatus ?? null,
  isOnline: friend.isOnline,
  musicScore: friend.musicScore ?? 0,
  formattedMusicScore: formatMusicScore(friend.musicScore),
  hasMusicScore: getHasMusicScore(friend.musicScore),
});

export const transformFriend = (friend: FriendFragment): DetailedFriend => ({
  ...transformCommonFields(friend),
  profileId: friend.profileId,
  displayName: friend.displayName,
  avatarColourMix: friend.avatarColourMix,
  requestedBy: requestedBy('other', friend.friendshipStatus),
});

const transformAnonymousFriend = (friend: AnonymousFriendFragment): AnonymousFriend => ({
  ...transformCommonFields(friend),
  isAnonymous: true,
  avatarColourMix: getProfileColourId(new Date(friend.friendshipCreatedAt ?? Date.now()).getDay()),
});

export const transformCombinedFriendsTypes = (
  friends: GetFriendRequestsQuery['friendRequests'],
): (DetailedFriend | AnonymousFriend)[] =>
  friends.flatMap((friend) => {
    if (friend.__typename === 'Friend') return transformFriend(friend);
    if (friend.__typename === 'AnonymousFriend') return transformAnonymousFriend(friend);
    return [];
  });

export const isAnonymousFriend = (value: unknown): value is AnonymousFriend =>
  typeof value === 'object' && value !== null && 'isAnonymous' in value && value.isAnonymous === true;

export const transformMeetProfileCardToDetailedFriend = (card: HomeCard): DetailedFriend => ({
  ...NO_MUSIC_SCORE,
  profileId: card.profileId,
  displayName: card.name,
  // The app's own picture, which stands in for a missing one, has no address.
  picture: typeof card.picture === 'string' ? card.picture : null,
  avatarColourMix: getProfileColourId(card.name),
  chatChannels: card.chatChannels,
  lastSeen: JUST_NOW,
  friendshipStatus: card.friendshipStatus,
  requestedBy: requestedBy('other', card.friendshipStatus),
  isOnline: card.isOnline,
  age: card.age,
  location: card.location,
});

const transformProfile = (profile: AnyProfile) => ({
  profileId: profile.id,
  displayName: profile.name,
  picture: profile.picture,
  avatarColourMix: profile.avatarColourMix,
  lastSeen: JUST_NOW,
  friendshipStatus: profile.friendshipStatus,
  requestedBy: requestedBy('user', profile.friendshipStatus),
  musicScore: profile.musicScore,
  formattedMusicScore: profile.formattedMusicScore,
  hasMusicScore: profile.hasMusicScore,
});

const formatLocation = (city: City | null) => (city ? `${city.name} ${city.emoji}` : undefined);

export const transformPublicProfileToDetailedFriend = (profile: PublicProfile): DetailedFriend => ({
  ...transformProfile(profile),
  chatChannels: profile.joinedArtistChatChannels,
  isOnline: profile.isOnline,
  age: profile.birthday ? getAge(profile.birthday) : undefined,
  location: formatLocation(profile.city),
});

export const transformFeedPostAuthorToDetailedFriend = (author: AnyProfile): DetailedFriend => ({
  ...transformProfile(author),
  chatChannels: [],
  isOnline: false,
});

export const transformProfileFriendToDetailedFriend = (friend: ProfileFriend): DetailedFriend => ({
  ...NO_MUSIC_SCORE,
  profileId: friend.profileId,
  displayName: friend.displayName,
  picture: friend.picture,
  avatarColourMix: friend.avatarColourMix,
  chatChannels: [],
  lastSeen: '',
  friendshipStatus: friend.watcherFriendshipStatus,
  requestedBy: requestedBy('user', friend.watcherFriendshipStatus),
  isOnline: friend.isOnline,
});
