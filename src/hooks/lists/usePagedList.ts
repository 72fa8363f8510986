import type { InfiniteData, QueryKey } from '@tanstack/react-query';

import { LoggerService } from '#/core/logger/LoggerService';
import { useEndReached } from './useEndReached';
import { usePages } from './usePages';
import { useStartOver } from './useStartOver';

interface PagedList<Page> {
  queryKey: QueryKey;
  enabled?: boolean;
  fetchPage(skip: number): Promise<Page>;
  /** Where the next page begins, mostly how many entries it skips; nothing when the list has ended. */
  getNextSkip(lastPage: NoInfer<Page>, pages: NoInfer<Page>[]): number | undefined;
  /** The log message for a page that failed. */
  complaint: string;
  structuralSharing?(before: unknown, after: unknown): unknown;
  refreshDelayMs?: number;
  placeholderData?(previous?: InfiniteData<Page, number>): InfiniteData<Page, number> | undefined;
  gcTime?: number;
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
  const query = usePages({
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
  return { ...query, isRefetching, refresh, fetchNextPage: useEndReached(query) };
}
