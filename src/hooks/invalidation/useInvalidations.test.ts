import { queryClient } from '#/core/query/queryClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { signIn } from '#/states/testing/signIn';
import * as allInvalidations from './useInvalidations';

/** One query of each shape that features cache, for the user's own profile 7 and for somebody else's. */
const KEYS = [
  ['GetPublicProfilePage', { profileId: 7 }],
  ['GetPublicProfilePage', { profileId: 8 }],
  ['GetPublicProfile', { profileId: 7 }],
  ['GetAuthenticatedUser', 3],
  ['GetHomePage', { cardType: 'ALL' }],
  ['GetFriends', { profileId: 7, take: 20 }],
  ['GetFriends', { profileId: 8, take: 20 }],
  ['GetGrid', { profileId: 7 }],
  ['GetGrid', { profileId: 8 }],
  ['GetItemTrackPage', { itemId: 5, itemReleaseId: 1 }],
  ['GetItemTrackPage', { itemId: 5, itemReleaseId: 2 }],
  ['GetChatChannel', { chatChannelExternalId: 'a' }],
  ['GetProfileFeedPostReplies', { authorProfileId: 7, take: 5 }],
  ['GetProfileFeedPostReplies', { authorProfileId: 8, take: 5 }],
  ['GetMusicFeedPosts', 'own-infinite', { profileId: 7, take: 5 }],
  ['GetMusicFeedPosts', 'other', { profileId: 7 }],
  ['GetPublicProfileFeedPosts', 'infinite', { profileId: 7, take: 5 }],
  ['GetPublicProfileFeedPosts', 'infinite', { profileId: 8, take: 5 }],
  ['GetFeedPostsByScope', { scope: 'FRIENDS', mainType: null }],
  ['GetFeedPostsByScope', { scope: 'ALL', mainType: null }],
  ['InviteFriendsPage'],
];

const invalidations = { ...allInvalidations };
type Name = keyof typeof invalidations;

function invalidatedBy(name: Name, ...args: unknown[]) {
  queryClient.clear();
  for (const key of KEYS) queryClient.setQueryData(key, 'data');
  const { result } = renderAppHook(() => (invalidations[name] as () => (...args: unknown[]) => unknown)());
  result.current(...args);
  return KEYS.filter((key) => queryClient.getQueryState(key)?.isInvalidated).map((key) =>
    JSON.stringify(key),
  );
}

beforeAll(() => signIn(1, { id: 7 }));

test.each<[Name, unknown[], string[]]>([
  ['useInvalidateGetFriends', [7], ['["GetFriends",{"profileId":7,"take":20}]']],
  ['useInvalidateGetGrid', [], ['["GetGrid",{"profileId":7}]']],
  ['useInvalidateGetGrid', [8], ['["GetGrid",{"profileId":8}]']],
  [
    'useInvalidatePrivateProfileAndHomeScreen',
    [],
    [
      '["GetPublicProfilePage",{"profileId":7}]',
      '["GetPublicProfile",{"profileId":7}]',
      '["GetAuthenticatedUser",3]',
      '["GetHomePage",{"cardType":"ALL"}]',
    ],
  ],
  [
    'useInvalidateItemTrackPage',
    [{ itemId: 5 }],
    [
      '["GetItemTrackPage",{"itemId":5,"itemReleaseId":1}]',
      '["GetItemTrackPage",{"itemId":5,"itemReleaseId":2}]',
    ],
  ],
  [
    'useInvalidateItemTrackPage',
    [{ itemId: 5, itemReleaseId: 2 }],
    ['["GetItemTrackPage",{"itemId":5,"itemReleaseId":2}]'],
  ],
  ['useInvalidateGetChatChannel', [{ chatChannelExternalId: '' }], []],
  [
    'useInvalidateGetProfileFeedPostReplies',
    [8],
    ['["GetProfileFeedPostReplies",{"authorProfileId":8,"take":5}]'],
  ],
  [
    'useInvalidateGetProfileFeedPostReplies',
    [],
    [
      '["GetProfileFeedPostReplies",{"authorProfileId":7,"take":5}]',
      '["GetProfileFeedPostReplies",{"authorProfileId":8,"take":5}]',
    ],
  ],
  [
    'useInvalidateGetMusicFeedPosts',
    [7],
    [
      '["GetMusicFeedPosts","own-infinite",{"profileId":7,"take":5}]',
      '["GetPublicProfileFeedPosts","infinite",{"profileId":7,"take":5}]',
    ],
  ],
  [
    'useInvalidateInviteGatedQueries',
    [],
    ['["GetFeedPostsByScope",{"scope":"FRIENDS","mainType":null}]', '["InviteFriendsPage"]'],
  ],
  ['useInvalidateGetChatChannels', [undefined], []],
])('%s(%j)', (name, args, keys) => {
  expect(invalidatedBy(name, ...args)).toEqual(keys);
});
