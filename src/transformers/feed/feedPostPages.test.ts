import { operationKey } from '#/core/query/queryKeys';
import { queryClient } from '#/core/query/queryClient';
import { patchQueries } from '#/core/query/showChange';
import {
  keepKnownPosts,
  removeFromMusicFeedPostPages,
  updateInfiniteMusicFeedPostPages,
  updateInfinitePagesKey,
} from './feedPostPages';
import { getFeedPostChanges } from './feedPostQueries';
import type { MusicFeedPost } from './types';

const post = (feedPostId: number, more: object = {}) =>
  ({
    feedPostId,
    listKey: String(feedPostId),
    author: { birthday: new Date(0) },
    likeCount: 0,
    ...more,
  }) as unknown as MusicFeedPost;
const list = <Page>(...pages: Page[]) => ({ pages, pageParams: pages.map((_, page) => page) });
const like = (liked: MusicFeedPost) => ({ ...liked, likeCount: liked.likeCount + 1 });

test('a like reaches the post wherever it stands, and leaves every other row the same object', () => {
  const quote = post(3, { repost: { isQuotedRepost: true, repostId: 3, originalPost: post(1) } });
  const before = list([post(1), post(2)], [post(4)], [quote, post(1, { listKey: '1-9' })]);
  const after = updateInfiniteMusicFeedPostPages(before, 1, like);

  expect(after.pages.flat().map(({ likeCount }) => likeCount)).toEqual([1, 0, 0, 0, 1]);
  expect(after.pages[2]![0]!.repost).toMatchObject({ originalPost: { likeCount: 1 } });
  expect(after.pages[0]![1]).toBe(before.pages[0]![1]);
  expect(after.pages[1]).toBe(before.pages[1]);
  expect(updateInfiniteMusicFeedPostPages(before, 99, like)).toBe(before);
  expect(updateInfiniteMusicFeedPostPages(before, 1, () => undefined)).toBe(before);
});

test('a deleted post leaves every list, and what quotes it stays', () => {
  const quote = post(3, { repost: { isQuotedRepost: true, repostId: 3, originalPost: post(1) } });
  const before = list({ posts: [post(1), quote], total: 2 }, { posts: [post(2)], total: 2 });
  const after = removeFromMusicFeedPostPages(before, 1);

  expect(after.pages[0]).toEqual({ posts: [quote], total: 2 });
  expect(after.pages[1]).toBe(before.pages[1]);
});

test('of entries with the same key only the first changes', () => {
  const before = list([null as never, { id: 1 }], [{ id: 1 }]);
  expect(updateInfinitePagesKey(before, 1, () => ({ id: 5 }), 'id').pages).toEqual([
    [null, { id: 5 }],
    [{ id: 1 }],
  ]);
});

test('rows that a refetch brings again stay the same objects, also below a new one', () => {
  const before = list({ data: [post(1), post(2)], total: 2 });
  const after = keepKnownPosts(
    before,
    list({ data: [post(5), post(1), post(2, { likeCount: 7 })], total: 3 }),
  ) as typeof before;

  expect(after.pages[0]!.data[1]).toBe(before.pages[0]!.data[0]);
  expect(after.pages[0]!.data[2]).toMatchObject({ likeCount: 7 });
});

test('every cached query that shows a post shows its like', () => {
  const cached: [key: readonly unknown[], data: object][] = [
    [['GetMusicFeedRecommendedPosts'], list([post(1)])],
    [['GetFeedPostsByScope', { scope: 'FRIENDS' }], list([post(1)])],
    [['GetMusicFeedPosts', 'own-infinite', { profileId: 1 }], list({ posts: [post(1)], total: 1 })],
    [['GetPublicProfileFeedPosts', 'infinite', { profileId: 2 }], list({ posts: [post(1)], total: 1 })],
    [['GetItemPosts', { itemId: 3, itemReleaseId: 4 }], list({ data: [post(1)], total: 1 })],
    [operationKey('GetMusicFeedPost', { feedPostId: 1 }), { feedPost: post(1) }],
  ];
  for (const [key, data] of cached) queryClient.setQueryData(key, data);
  patchQueries(getFeedPostChanges(1, like));

  for (const [key] of cached) {
    expect(JSON.stringify(queryClient.getQueryData(key))).toContain('"likeCount":1');
  }
});
