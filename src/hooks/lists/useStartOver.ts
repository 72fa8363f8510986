import { onlineManager, type QueryKey } from '@tanstack/react-query';

import { wait } from '#/utils/wait';
import { keepFirstPage } from './usePages';
import { usePullToRefresh } from './usePullToRefresh';

/** Long enough to see the list start over. */
const REFRESH_DELAY_MS = 500;

interface Paged {
  queryKey: QueryKey;
  refetch(): Promise<unknown>;
  isPaused: boolean;
  delayMs?: number;
}

/** Pull to refresh for a paged list: only its first page is reloaded, however many there were. */
export function useStartOver({ queryKey, refetch, isPaused, delayMs = REFRESH_DELAY_MS }: Paged) {
  const startOver = async () => {
    // Offline, nothing would replace the other pages.
    if (onlineManager.isOnline()) {
      keepFirstPage(queryKey);
      await wait(delayMs);
    }
    await refetch();
  };
  const { refreshing: isRefetching, onRefresh: refresh } = usePullToRefresh({ refetch: startOver, isPaused });
  return { isRefetching, refresh };
}
