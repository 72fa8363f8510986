import {
  GetFeedPostsByScopeDocument,
  type FeedPostMainType,
  type FeedScope,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { keepKnownPosts } from '#/transformers/feed/feedPostPages';
import { transformMusicFeedPost } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { getNextSkipOf } from '#/transformers/paging/paging';
import { readEach } from '#/transformers/readEach';

const TAKE = 35;

interface Wanted {
  scope: FeedScope;
  artistProfileId?: number;
  mainType?: FeedPostMainType;
}

const NO_POSTS: MusicFeedPost[] = [];

/** The posts of the user's friends, or those about an artist. */
export function useGetFeedPostsByScope({ enabled = true, ...wanted }: Wanted & { enabled?: boolean }) {
  const { scope, artistProfileId, mainType } = wanted;
  const variables: Wanted = {
    scope,
    ...(artistProfileId !== undefined && { artistProfileId }),
    ...(mainType !== undefined && { mainType }),
  };
  const query = usePagedList<MusicFeedPost[]>({
    queryKey: [InvalidateQueryKeys.GetMusicFeedPostsByScope, variables],
    async fetchPage(skip) {
      const { feedPosts } = await obluneFetch(GetFeedPostsByScopeDocument, {
        ...variables,
        skip,
        take: TAKE,
      })();
      return readEach(feedPosts, (post) => transformMusicFeedPost({ post }));
    },
    getNextSkip: getNextSkipOf(TAKE),
    complaint: 'Error fetching music feed posts',
    structuralSharing: keepKnownPosts,
    enabled,
  });
  return { ...query, posts: query.data?.pages.flat() ?? NO_POSTS };
}
