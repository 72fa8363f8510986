import { useSyncExternalStore } from 'react';

import { createSubject } from '#/platform/observable';
import { testBridge } from '#/platform/test-bridge';
import type { Network, NetworkState } from './types';

export type { NetworkState };

const toState = (isOnline: boolean): NetworkState => ({
  isConnected: isOnline,
  isInternetReachable: isOnline,
});

const state = createSubject(toState(globalThis.navigator?.onLine ?? true));

globalThis.addEventListener?.('online', () => state.set(toState(true)));
globalThis.addEventListener?.('offline', () => state.set(toState(false)));
testBridge.expose('setOnline', (isOnline: boolean) => state.set(toState(isOnline)));

export const network: Network = {
  current: state.current,
  subscribe: state.subscribe,
  read: async () => state.current(),
};

export function useNetwork(): NetworkState {
  return useSyncExternalStore(network.subscribe, network.current);
}
