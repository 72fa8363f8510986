import * as ExpoNetwork from 'expo-network';
import { useSyncExternalStore } from 'react';

import { createSubject, type Observable } from '#/platform/observable';
import type { NetworkState } from './types';

export type { NetworkState };

const state = createSubject<NetworkState>({ isConnected: null, isInternetReachable: null });

function update({ isConnected, isInternetReachable }: ExpoNetwork.NetworkState) {
  state.set({ isConnected: isConnected ?? null, isInternetReachable: isInternetReachable ?? null });
}

ExpoNetwork.addNetworkStateListener(update);
// Without an answer the state stays unknown, which nobody takes for offline.
ExpoNetwork.getNetworkStateAsync().then(update, () => {});

export const network: Observable<NetworkState> = { current: state.current, subscribe: state.subscribe };

export function useNetwork(): NetworkState {
  return useSyncExternalStore(network.subscribe, network.current);
}
