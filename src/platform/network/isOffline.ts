import type { NetworkState } from './types';

/** A state that the system has not reported yet counts as online. */
export const isOffline = ({ isConnected, isInternetReachable }: NetworkState) =>
  isConnected === false || isInternetReachable === false;
