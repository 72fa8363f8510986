import {
  hashKey,
  onlineManager,
  useQueryClient,
  type InfiniteData,
  type QueryClient,
  type QueryKey,
} from '@tanstack/react-query';
import { useState } from 'react';

/** A refetch reads every page that is held, one after the other. */
export const keepFirstPage = (client: QueryClient, queryKey: QueryKey) =>
  client.setQueryData<InfiniteData<unknown>>(queryKey, (data) =>
    data && data.pages.length > 1
      ? { pages: data.pages.slice(0, 1), pageParams: data.pageParams.slice(0, 1) }
      : undefined,
  );

/** A list that no other screen shows begins with its first page. Offline, nothing would replace the others. */
export function useFirstPage(queryKey: QueryKey) {
  const client = useQueryClient();
  const key = hashKey(queryKey);
  const [openKey, setOpenKey] = useState<string>();
  if (key === openKey) return;
  setOpenKey(key);
  const query = client.getQueryCache().get(key);
  if (query?.getObserversCount() === 0 && onlineManager.isOnline()) keepFirstPage(client, queryKey);
}
