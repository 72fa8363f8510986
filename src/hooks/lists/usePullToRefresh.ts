import { useBusy } from '#/hooks/state/useBusy';

interface Refreshable {
  refetch(): Promise<unknown>;
  isPaused: boolean;
}

/**
 * Reloads a query, and tells while it does. Offline the request waits, and nobody should have to wait with
 * it.
 */
export function usePullToRefresh({ refetch, isPaused }: Refreshable) {
  const { isBusy, run } = useBusy();
  return { refreshing: isBusy && !isPaused, onRefresh: () => run(refetch) };
}
