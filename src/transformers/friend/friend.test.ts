import type { GetFriendRequestsQuery } from '#/api/oblune/graphql/generated';
import type { PublicProfile } from '#/transformers/profile/types';
import {
  isAnonymousFriend,
  transformCombinedFriendsTypes,
  transformPublicProfileToDetailedFriend,
  transformSuggestedProfileToDetailedFriend,
} from './detailedFriend';
import type { SuggestedProfile } from './types';

it('makes a suggested person a friend in waiting', () => {
  const person = {
    profileId: 3,
    name: 'Ada',
    handle: 'ada',
    musicScore: 0.5,
    friendshipStatus: 'PENDING',
  } as SuggestedProfile;
  expect(transformSuggestedProfileToDetailedFriend(person)).toMatchObject({
    profileId: 3,
    displayName: 'Ada',
    musicScore: 0.5,
    hasAsked: true,
  });
});

it('reads requests with and without a name', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 21, 12) });
  const friendshipCreatedAt = new Date(2026, 4, 20, 10).toISOString();
  const request = { friendshipCreatedAt, friendshipStatus: 'PENDING' };
  const records = [
    { ...request, __typename: 'Friend', profileId: 3, displayName: 'Ada' },
    { ...request, __typename: 'AnonymousFriend', musicScore: 0.734 },
    { ...request, __typename: 'SomethingNew' },
  ] as unknown as GetFriendRequestsQuery['friendRequests'];
  const [ada, unknown, ...others] = transformCombinedFriendsTypes(records);

  expect(ada).toMatchObject({ lastSeen: '1d ago', formattedMusicScore: '0%', hasAsked: true });
  // A Wednesday's hue.
  expect(unknown).toMatchObject({ avatarColourMix: 3, formattedMusicScore: '73%' });
  expect([ada, unknown, null, { isAnonymous: 'true' }].map(isAnonymousFriend)).toEqual([
    false,
    true,
    false,
    false,
  ]);
  expect(others).toEqual([]);
});

it('never takes the user’s own open request for one that can be accepted', () => {
  const profile = {
    id: 3,
    friendshipStatus: 'PENDING',
    joinedArtistChatChannels: [],
  } as unknown as PublicProfile;
  expect(transformPublicProfileToDetailedFriend(profile).hasAsked).toBeFalsy();
});
