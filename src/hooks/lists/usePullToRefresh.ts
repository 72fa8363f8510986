import { useState } from 'react';

interface Refreshable {
  refetch(): Promise<unknown>;
  isPaused: boolean;
}

/**
 * Reloads a query, and tells while it does. Offline the request waits, and nobody should have to wait with
 * it.
 */
export function usePullToRefresh({ refetch, isPaused }: Refreshable) {
  const [isRefreshing, setIsRefreshing] = useState(false);

  const onRefresh = async () => {
    setIsRefreshing(true);
    await refetch();
    setIsRefreshing(false);
  };

  return { refreshing: isRefreshing && !isPaused, onRefresh };
}
