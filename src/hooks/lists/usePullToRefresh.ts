import { useState } from 'react';

interface Refreshable {
  refetch(): Promise<unknown>;
  isPaused: boolean;
}

/** Loads a query anew and says so meanwhile. Without a connection the request waits, and nobody should wait with it. */
export function usePullToRefresh({ refetch, isPaused }: Refreshable) {
  const [isRefreshing, setIsRefreshing] = useState(false);

  const onRefresh = async () => {
    setIsRefreshing(true);
    await refetch();
    setIsRefreshing(false);
  };

  return { refreshing: isRefreshing && !isPaused, onRefresh };
}
