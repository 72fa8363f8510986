import {
  hashKey,
  onlineManager,
  // oxlint-disable-next-line no-restricted-imports -- this is the one that all lists share
  useInfiniteQuery,
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';
import { useState } from 'react';

import { queryClient } from '#/core/query/queryClient';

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

/** The pages of any list. What fills a screen takes `usePagedList`, which also refreshes it and asks for more. */
export function usePages<Page, Place, Data = InfiniteData<Page, Place>>(
  options: UseInfiniteQueryOptions<Page, Error, Data, QueryKey, Place>,
) {
  useFirstPage(options.queryKey);
  return useInfiniteQuery(options);
}
