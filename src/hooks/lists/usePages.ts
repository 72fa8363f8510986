import {
  hashKey,
  onlineManager,
  // oxlint-disable-next-line no-restricted-imports -- this is the one that all lists share
  useInfiniteQuery,
  type InfiniteData,
  type QueryFunction,
  type QueryKey,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';
import { useState } from 'react';

import { queryClient } from '#/core/query/queryClient';
import { countLeftOut } from '#/transformers/readEach';

/** A refetch reads every page that is held, one after the other. */
export const keepFirstPage = (queryKey: QueryKey) =>
  queryClient.setQueryData<InfiniteData<unknown>>(queryKey, (data) =>
    data && data.pages.length > 1
      ? { pages: data.pages.slice(0, 1), pageParams: data.pageParams.slice(0, 1) }
      : undefined,
  );

/** A list that no other screen shows begins with its first page. Offline, nothing would replace the others. */
function useFirstPage(queryKey: QueryKey) {
  const key = hashKey(queryKey);
  const [openKey, setOpenKey] = useState<string>();
  if (key === openKey) return;
  setOpenKey(key);
  const query = queryClient.getQueryCache().get(key);
  if (query?.getObserversCount() === 0 && onlineManager.isOnline()) keepFirstPage(queryKey);
}

/** How many records of a page couldn't be read. The next page begins behind them as well. */
const leftOut = new Map<string, number>();

const nameOf = (queryKey: QueryKey, place: unknown) => hashKey([queryKey, place]);

/** The rows of a page stand in it, or are the page. */
const rowsOf = (page: unknown) =>
  Array.isArray(page) ? page : (Object.values(page as object).find(Array.isArray) ?? []);

const withLeftOut = <Page>(page: Page, count = 0): Page => {
  if (count === 0) return page;
  const rows = rowsOf(page);
  const all = [...Array(count), ...rows];
  const entries = Object.entries(page as object).map(([name, value]) => [name, value === rows ? all : value]);
  return (page === rows ? all : Object.fromEntries(entries)) as Page;
};

interface Pages<Page, Place, Data> extends UseInfiniteQueryOptions<Page, Error, Data, QueryKey, Place> {
  queryFn: QueryFunction<Page, QueryKey, Place>;
}

/** The pages of any list. What fills a screen takes `usePagedList`, which also refreshes it and asks for more. */
export function usePages<Page, Place, Data = InfiniteData<Page, Place>>(options: Pages<Page, Place, Data>) {
  const { queryKey } = options;
  useFirstPage(queryKey);
  return useInfiniteQuery({
    ...options,
    async queryFn(context) {
      const page = await options.queryFn(context);
      leftOut.set(nameOf(queryKey, context.pageParam), countLeftOut(rowsOf(page)));
      return page;
    },
    getNextPageParam(_last, pages, place, places) {
      const arrived = pages.map((page, at) => withLeftOut(page, leftOut.get(nameOf(queryKey, places[at]))));
      return options.getNextPageParam(arrived.at(-1)!, arrived, place, places);
    },
  });
}
