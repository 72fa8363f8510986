import {
  FriendshipStatus,
  type AnonymousFriendFragment,
  type FriendFragment,
  type GetFriendRequestsQuery,
} from '#/api/oblune/graphql/generated';
import { transformChatChannels } from '#/transformers/chat-channel/chatChannel';
import type { City } from '#/transformers/formatting/cities';
import { formatDateDistance, getAge } from '#/transformers/formatting/moments';
import { formatMusicScore, getHasMusicScore } from '#/transformers/formatting/numbers';
import type { HomeCard } from '#/transformers/home/types';
import type { AnyProfile, PublicProfile } from '#/transformers/profile/types';
import { readEach } from '#/transformers/readEach';
import { getProfileColourId } from '#/utils/profileColours';
import type { AnonymousFriend, DetailedFriend, SuggestedProfile } from './types';

const isPending = (status: FriendshipStatus | null | undefined) => status === FriendshipStatus.PENDING;

const formatLastSeen = (moment: string | null | undefined) =>
  formatDateDistance({
    date: moment ?? new Date(),
    suffix: 'ago',
    justNowTokens: ['xSeconds', 'xMinutes'],
  });

export const JUST_NOW = formatLastSeen(null);

const transformCommonFields = (friend: FriendFragment | AnonymousFriendFragment) => ({
  picture: friend.picture ?? null,
  chatChannels: transformChatChannels(friend.chatChannels ?? []),
  lastSeen: formatLastSeen(friend.friendshipCreatedAt),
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
  hasAsked: isPending(friend.friendshipStatus),
});

const transformAnonymousFriend = (friend: AnonymousFriendFragment): AnonymousFriend => ({
  ...transformCommonFields(friend),
  isAnonymous: true,
  avatarColourMix: getProfileColourId(new Date(friend.friendshipCreatedAt ?? Date.now()).getDay()),
});

export const transformCombinedFriendsTypes = (
  friends: GetFriendRequestsQuery['friendRequests'],
): (DetailedFriend | AnonymousFriend)[] =>
  readEach(friends, (friend) => {
    if (friend.__typename === 'Friend') return transformFriend(friend);
    if (friend.__typename === 'AnonymousFriend') return transformAnonymousFriend(friend);
    return null;
  });

export const isAnonymousFriend = (value: unknown): value is AnonymousFriend =>
  typeof value === 'object' && value !== null && 'isAnonymous' in value && value.isAnonymous === true;

export const transformMeetProfileCardToDetailedFriend = (card: HomeCard): DetailedFriend => ({
  profileId: card.profileId,
  displayName: card.name,
  // The app's own picture, which stands in for a missing one, has no address.
  picture: typeof card.picture === 'string' ? card.picture : null,
  avatarColourMix: getProfileColourId(card.name),
  hasAsked: isPending(card.friendshipStatus),
  chatChannels: card.chatChannels,
  isOnline: card.isOnline,
  age: card.age,
  location: card.location,
});

export const transformSuggestedProfileToDetailedFriend = ({
  name,
  friendshipStatus,
  ...person
}: SuggestedProfile): DetailedFriend => ({
  ...person,
  displayName: name,
  hasAsked: isPending(friendshipStatus),
});

export const transformFeedPostAuthorToDetailedFriend = (author: AnyProfile): DetailedFriend => ({
  profileId: author.id,
  displayName: author.name,
  picture: author.picture,
  avatarColourMix: author.avatarColourMix,
  formattedMusicScore: author.formattedMusicScore,
  hasMusicScore: author.hasMusicScore,
});

const formatLocation = (city: City | null) => (city ? `${city.name} ${city.emoji}` : undefined);

export const transformPublicProfileToDetailedFriend = (profile: PublicProfile): DetailedFriend => ({
  ...transformFeedPostAuthorToDetailedFriend(profile),
  chatChannels: profile.joinedArtistChatChannels,
  isOnline: profile.isOnline,
  age: profile.birthday ? getAge(profile.birthday) : undefined,
  location: formatLocation(profile.city),
});
