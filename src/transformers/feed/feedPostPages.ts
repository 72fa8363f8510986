import type { InfiniteData } from '@tanstack/react-query';

import { ArrayUtils } from '#/utils/ArrayUtils';
import type { MusicFeedPost } from './types';

/** Returns the changed post, or nothing to leave it as it is. */
export type FeedPostUpdate = (post: MusicFeedPost) => MusicFeedPost | undefined;

/** The lists that hold posts keep their pages in one of these shapes. */
export type FeedPostsPage = MusicFeedPost[] | { posts: MusicFeedPost[] } | { data: MusicFeedPost[] };

type Pages<Page> = InfiniteData<Page, unknown>;

function mapPages<Page, Data extends Pages<Page>>(data: Data, change: (page: Page) => Page): Data {
  // An answer without pages may have the name of a list.
  if (!data.pages) return data;
  const pages = ArrayUtils.mapChanged(data.pages, change);
  return pages === data.pages ? data : { ...data, pages };
}

export const rowsOf = (page: FeedPostsPage) =>
  Array.isArray(page) ? page : 'posts' in page ? page.posts : page.data;

function withRows<Page extends FeedPostsPage>(
  page: Page,
  change: (rows: MusicFeedPost[]) => MusicFeedPost[],
): Page {
  const rows = rowsOf(page);
  const next = change(rows);
  if (next === rows) return page;
  return Array.isArray(page) ? (next as Page) : { ...page, ['posts' in page ? 'posts' : 'data']: next };
}

function updateRow(row: MusicFeedPost, feedPostId: number, update: FeedPostUpdate): MusicFeedPost {
  if (row.feedPostId === feedPostId) return update(row) ?? row;
  const { repost } = row;
  if (!repost?.isQuotedRepost || repost.originalPost.feedPostId !== feedPostId) return row;
  const originalPost = update(repost.originalPost);
  return originalPost ? { ...row, repost: { ...repost, originalPost } } : row;
}

export const updateMusicFeedPostPages = <Page extends FeedPostsPage>(
  data: Pages<Page>,
  update: (post: MusicFeedPost) => MusicFeedPost,
) => mapPages(data, (page: Page) => withRows(page, (rows) => ArrayUtils.mapChanged(rows, update)));

/** Changes a post wherever it stands: by itself, passed on, or quoted. */
export const updateInfiniteMusicFeedPostPages = <Page extends FeedPostsPage>(
  data: Pages<Page>,
  feedPostId: number,
  update: FeedPostUpdate,
) => updateMusicFeedPostPages(data, (row) => updateRow(row, feedPostId, update));

export const removeRows = <Page extends FeedPostsPage>(
  data: Pages<Page>,
  isGone: (row: MusicFeedPost) => boolean,
) =>
  mapPages(data, (page: Page) =>
    withRows(page, (rows) => {
      const left = rows.filter((row) => !isGone(row));
      return left.length < rows.length ? left : rows;
    }),
  );

/** Takes a post out, by itself and passed on. What quotes it stays. */
export const removeFromMusicFeedPostPages = <Page extends FeedPostsPage>(
  data: Pages<Page>,
  feedPostId: number,
) => removeRows(data, (row) => row.feedPostId === feedPostId);

export const removeAuthorFromMusicFeedPostPages = <Page extends FeedPostsPage>(
  data: Pages<Page>,
  authorId: number,
) => removeRows(data, ({ author }) => author.id === authorId);

/** Changes the first entry that is wanted. */
export function updateInfinitePages<Entry>(
  data: Pages<Entry[]>,
  isWanted: (entry: Entry) => boolean,
  update: (entry: Entry) => Entry,
) {
  let isFound = false;
  const change = (entry: Entry) => {
    if (isFound || !entry || !isWanted(entry)) return entry;
    isFound = true;
    return update(entry);
  };
  return mapPages(data, (page: Entry[]) => (isFound ? page : ArrayUtils.mapChanged(page, change)));
}

export const updateInfinitePagesKey = <Entry, Key extends keyof Entry>(
  data: Pages<Entry[]>,
  value: Entry[Key],
  update: (entry: Entry) => Entry,
  key: Key,
) => updateInfinitePages(data, (entry) => entry[key] === value, update);

const isSame = (one: MusicFeedPost, other: MusicFeedPost) =>
  one === other || JSON.stringify(one) === JSON.stringify(other);

/**
 * For `structuralSharing` of queries that hold pages of posts. The usual one compares place by place, so a new post
 * on top makes every row new, and it takes equal dates for different ones.
 */
export function keepKnownPosts(before: unknown, after: unknown) {
  if (!before) return after;
  const known = new Map(
    (before as Pages<FeedPostsPage>).pages.flatMap(rowsOf).map((row) => [row.listKey, row]),
  );
  return updateMusicFeedPostPages(after as Pages<FeedPostsPage>, (row) => {
    const old = known.get(row.listKey);
    return old && isSame(old, row) ? old : row;
  });
}
