import { useInfiniteQuery, type InfiniteData, type QueryKey } from '@tanstack/react-query';

import { LoggerService } from '#/core/logger/LoggerService';
import { useFirstPage } from './useFirstPage';
import { useStartOver } from './useStartOver';

interface PagedList<Page> {
  queryKey: QueryKey;
  enabled?: boolean;
  fetchPage(skip: number): Promise<Page>;
  /** How many entries the next page skips; nothing when the list has ended. */
  getNextSkip(lastPage: Page, pages: Page[]): number | undefined;
  /** The log message for a page that failed. */
  complaint: string;
  structuralSharing?(before: unknown, after: unknown): unknown;
  refreshDelayMs?: number;
  placeholderData?(previous?: InfiniteData<Page, number>): InfiniteData<Page, number> | undefined;
}

/** A list paged by offset. A refresh starts over with its first page, however far it was scrolled. */
export function usePagedList<Page>({
  queryKey,
  fetchPage,
  getNextSkip,
  complaint,
  refreshDelayMs,
  ...options
}: PagedList<Page>) {
  useFirstPage(queryKey);
  const query = useInfiniteQuery({
    ...options,
    queryKey,
    initialPageParam: 0,
    getNextPageParam: getNextSkip,
    async queryFn({ pageParam: skip }) {
      try {
        return await fetchPage(skip);
      } catch (error) {
        LoggerService.warn(complaint, { error });
        throw error;
      }
    },
  });
  const { isRefetching, refresh } = useStartOver({ ...query, queryKey, delayMs: refreshDelayMs });
  return {
    ...query,
    isRefetching,
    refresh,
    async fetchNextPage() {
      if (query.data && query.hasNextPage && !query.isFetchingNextPage) await query.fetchNextPage();
    },
  };
}
