import { useInfiniteQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { GetItemSupportersDocument, ItemSupporterSort } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { operationKey } from '#/core/query/queryKeys';
import { useStartOver } from '#/hooks/lists/useStartOver';
import { transformPaginatedItemSupporter, type SupportersPage } from '#/transformers/item/supporter';
import { DEFAULT_TAKE_LIST, getNextSkipParam } from '#/transformers/paging/paging';

const sortOptions = { top: ItemSupporterSort.CreditsDesc, newest: ItemSupporterSort.CollectedAtDesc };

/** Who has collected a release, page by page, in the order that the caller can choose. */
export function useGetItemSupporters({ itemId, itemReleaseId }: { itemId: number; itemReleaseId?: number }) {
  const [sort, setSorting] = useState<ItemSupporterSort>(sortOptions.top);
  const queryKey = operationKey('GetItemSupporters', { itemId, itemReleaseId, sort });

  const { data, ...query } = useInfiniteQuery({
    queryKey,
    queryFn: async ({ pageParam: skip }) => {
      const variables = { itemId, itemReleaseId, sort, take: DEFAULT_TAKE_LIST, skip };
      const { itemSupporters } = await obluneFetch(GetItemSupportersDocument, variables)();
      return transformPaginatedItemSupporter(itemSupporters);
    },
    initialPageParam: 0,
    getNextPageParam: getNextSkipParam,
    enabled: itemId > 0,
  });

  const { refresh, isRefetching } = useStartOver<SupportersPage>({
    queryKey,
    emptyPage: { data: [], total: 0, first: null, top: null },
    refetch: query.refetch,
    isPaused: query.isPaused,
  });

  const first = data?.pages[0];
  return {
    data: data?.pages.flatMap((page) => page.data) ?? [],
    total: first?.total ?? 0,
    firstSupporter: first?.first ?? null,
    topSupporter: first?.top ?? null,
    sort,
    setSorting,
    sortOptions,
    fetchNextPage: async () => {
      if (data && query.hasNextPage && !query.isFetchingNextPage) await query.fetchNextPage();
    },
    hasNextPage: query.hasNextPage,
    refresh,
    refetch: query.refetch,
    isLoading: query.isLoading,
    isFetching: query.isFetching,
    isFetchingNextPage: query.isFetchingNextPage,
    isFetchNextPageError: query.isFetchNextPageError,
    isRefetching,
    // A refetch keeps the rows, and with them the scroll position.
    isLoadingInitialData: query.isFetching && !data,
    status: query.status,
  };
}
