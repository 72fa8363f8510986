/** `null` as long as nobody knows. */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}
