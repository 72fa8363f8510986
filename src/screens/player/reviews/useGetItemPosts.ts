import { GetItemPostsDocument, type FeedPostMainType } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { transformPaginatedInvestorFeedPost } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { DEFAULT_TAKE_LIST, getNextSkipParam, type Page } from '#/transformers/paging/paging';

interface Input {
  itemId: number;
  itemReleaseId: number;
  mainType?: FeedPostMainType[];
}

/** The posts about a release, page by page. The feed writes into the cached pages. */
export function useGetItemPosts({ itemId, itemReleaseId, mainType }: Input) {
  const release = { itemId, itemReleaseId, mainType: mainType ?? null };
  const query = usePagedList<Page<MusicFeedPost>>({
    queryKey: [InvalidateQueryKeys.GetItemPosts, release],
    async fetchPage(skip) {
      const variables = { ...release, take: DEFAULT_TAKE_LIST, skip };
      const { itemPosts } = await obluneFetch(GetItemPostsDocument, variables)();
      return transformPaginatedInvestorFeedPost(itemPosts);
    },
    getNextSkip: getNextSkipParam,
    complaint: 'Error fetching item posts',
    enabled: itemId > 0,
  });
  return { ...query, data: query.data?.pages.flatMap(({ data }) => data) ?? [] };
}
