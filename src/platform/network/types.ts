import type { Observable } from '#/platform/observable';

/** `null` while unknown. */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

export interface Network extends Observable<NetworkState> {
  /** The state once the system has reported it, which `current` may be ahead of. */
  read(): Promise<NetworkState>;
}
