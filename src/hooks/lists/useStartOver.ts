import { onlineManager, type InfiniteData, type QueryKey } from '@tanstack/react-query';

import { useAppQueryClient } from '#/hooks/query/useAppQueryClient';
import { wait } from '#/utils/wait';
import { usePullToRefresh } from './usePullToRefresh';

/** Long enough to see the list start over. */
const REFRESH_DELAY_MS = 500;

interface Paged<Page> {
  queryKey: QueryKey;
  emptyPage: Page;
  refetch(): Promise<unknown>;
  isPaused: boolean;
  delayMs?: number;
}

/** Pull to refresh for a paged list: only its first page is reloaded, however many there were. */
export function useStartOver<Page>({
  queryKey,
  emptyPage,
  refetch,
  isPaused,
  delayMs = REFRESH_DELAY_MS,
}: Paged<Page>) {
  const client = useAppQueryClient();
  const startOver = async () => {
    // Offline, nothing would replace the other pages.
    if (onlineManager.isOnline()) {
      client?.setQueryData<InfiniteData<Page>>(queryKey, (data) => ({
        pages: [data?.pages[0] ?? emptyPage],
        pageParams: [0],
      }));
      await wait(delayMs);
    }
    await refetch();
  };
  const { refreshing: isRefetching, onRefresh: refresh } = usePullToRefresh({ refetch: startOver, isPaused });
  return { isRefetching, refresh };
}
