import { useEffect } from 'react';

import { useGetMusicFeedPostQuery, type GetMusicFeedPostQuery } from '#/api/oblune/graphql/generated';
import { usePullToRefresh } from '#/hooks/lists/usePullToRefresh';
import { updateListsFromPost } from '#/services/feed/feedPostActions';
import { transformMusicFeedPostBackToFragment } from '#/transformers/feed/musicFeedPostToFragment';
import { transformMusicFeedPost } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { findCachedPost } from './findCachedPosts';

const GetMusicFeedPostQueryMapper = ({ feedPost }: GetMusicFeedPostQuery) =>
  transformMusicFeedPost({ post: feedPost });

/** A post that some list has shown is there at once; it can be liked before the backend has answered. */
function readFromLists(feedPostId: number): GetMusicFeedPostQuery | undefined {
  const known = findCachedPost(feedPostId);
  return known && { __typename: 'Query', feedPost: transformMusicFeedPostBackToFragment(known) };
}

export function useGetMusicFeedPost(feedPostId: number) {
  const query = useGetMusicFeedPostQuery<MusicFeedPost>(
    { feedPostId },
    {
      select: GetMusicFeedPostQueryMapper,
      initialData: () => readFromLists(feedPostId),
      initialDataUpdatedAt: 0,
      enabled: feedPostId > 0,
    },
  );
  const isRead = query.isSuccess && query.fetchStatus === 'idle';
  useEffect(() => {
    if (isRead) updateListsFromPost(feedPostId);
  }, [isRead, feedPostId]);
  const { refreshing: isRefreshing, onRefresh: refresh } = usePullToRefresh(query);
  return { ...query, isRefreshing, refresh };
}
