import { keepPreviousData, useInfiniteQuery, type InfiniteData, type QueryKey } from '@tanstack/react-query';

import { LoggerService } from '#/core/logger/LoggerService';
import { useStartOver } from '#/hooks/lists/useStartOver';
import { getNextSkipOf } from '#/transformers/paging/paging';

export interface RowsPage<Row> {
  data: Row[];
  /** Of all pages. */
  total: number;
}

export type RowsPages<Page> = InfiniteData<Page, number>;

interface Input<Page extends RowsPage<unknown>> {
  queryKey: QueryKey;
  take: number;
  enabled?: boolean;
  fetchPage(page: { take: number; skip: number }): Promise<Page>;
  /** Where the next page begins; a page that isn't full is the last one when not given. */
  getNextSkip?(lastPage: Page['data'], allPages: Page['data'][]): number | undefined;
  /** The log message for a page that couldn't be loaded. */
  failure: string;
  keepsPreviousData?: boolean;
  placeholderData?: RowsPages<Page> | (() => RowsPages<Page> | undefined);
}

/** Rows that the backend serves in pages. */
export function useChatPages<Row, Page extends RowsPage<Row> = RowsPage<Row>>({
  queryKey,
  take,
  enabled,
  fetchPage,
  getNextSkip = getNextSkipOf(take),
  failure,
  keepsPreviousData = false,
  placeholderData,
}: Input<Page>) {
  const query = useInfiniteQuery<Page, Error, RowsPages<Page>, QueryKey, number>({
    queryKey,
    enabled,
    initialPageParam: 0,
    async queryFn({ pageParam: skip }) {
      try {
        return await fetchPage({ take, skip });
      } catch (error) {
        LoggerService.warn(failure, { error });
        throw error;
      }
    },
    getNextPageParam: (lastPage, pages) =>
      getNextSkip(
        lastPage.data,
        pages.map(({ data }) => data),
      ),
    placeholderData: ((previous?: RowsPages<Page>) =>
      (keepsPreviousData ? keepPreviousData(previous) : undefined) ??
      (typeof placeholderData === 'function' ? placeholderData() : placeholderData)) as never,
  });

  const { refetch, isPaused } = query;
  const { refresh, isRefetching } = useStartOver<RowsPage<Row>>({
    queryKey,
    emptyPage: { data: [], total: 0 },
    refetch,
    isPaused,
  });

  // Without a connection the first page waits.
  const isOffline = isPaused && !query.data;
  return {
    ...query,
    isError: query.isError || isOffline,
    error: query.error ?? isOffline,
    queryKey,
    data: query.data?.pages.flatMap(({ data }) => data),
    total: query.data?.pages[0]?.total ?? 0,
    async fetchNextPage() {
      if (query.data && query.hasNextPage && !query.isFetchingNextPage) await query.fetchNextPage();
    },
    isRefetching,
    refetch: refresh,
  };
}
