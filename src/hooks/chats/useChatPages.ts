import type { InfiniteData, QueryKey } from '@tanstack/react-query';

import { usePagedList } from '#/hooks/lists/usePagedList';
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
  placeholderData?(): RowsPages<Page> | undefined;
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
  const query = usePagedList<Page>({
    queryKey,
    enabled,
    fetchPage: (skip) => fetchPage({ take, skip }),
    getNextSkip: (lastPage, pages) =>
      getNextSkip(
        lastPage.data,
        pages.map(({ data }) => data),
      ),
    complaint: failure,
    placeholderData: (previous) => (keepsPreviousData ? previous : undefined) ?? placeholderData?.(),
  });

  return {
    ...query,
    queryKey,
    data: query.data?.pages.flatMap(({ data }) => data),
    total: query.data?.pages[0]?.total ?? 0,
  };
}
