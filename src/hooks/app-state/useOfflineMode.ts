import { useNetwork } from '#/platform/network';

/** A state that the system has not reported yet counts as online. */
export function useOfflineMode() {
  const { isConnected, isInternetReachable } = useNetwork();
  return { isOfflineMode: isConnected === false || isInternetReachable === false };
}
