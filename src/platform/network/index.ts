import * as ExpoNetwork from 'expo-network';
import { useSyncExternalStore } from 'react';

import { createSubject } from '#/platform/observable';
import type { Network, NetworkState } from './types';

export type { NetworkState };

const state = createSubject<NetworkState>({ isConnected: null, isInternetReachable: null });

/** Whether something has answered although the system's own check fails: some networks block that check. */
let isCheckWrong = false;

/** Android reports each change of the signal's strength as well. */
function update(report: ExpoNetwork.NetworkState) {
  const isConnected = report.isConnected ?? null;
  if (!isConnected || report.isInternetReachable) isCheckWrong = false;
  const isInternetReachable = isCheckWrong || (report.isInternetReachable ?? null);
  const before = state.current();
  if (before.isConnected === isConnected && before.isInternetReachable === isInternetReachable) return;
  state.set({ isConnected, isInternetReachable });
}

ExpoNetwork.addNetworkStateListener(update);
// Without an answer the state stays unknown, which doesn't count as offline.
const firstReport = ExpoNetwork.getNetworkStateAsync().then(update, () => {});

export const network: Network = {
  current: state.current,
  subscribe: state.subscribe,
  async read() {
    await firstReport;
    return state.current();
  },
  confirm() {
    const { isConnected, isInternetReachable } = state.current();
    if (!isConnected || isInternetReachable !== false) return;
    isCheckWrong = true;
    state.set({ isConnected, isInternetReachable: true });
  },
};

export function useNetwork(): NetworkState {
  return useSyncExternalStore(network.subscribe, network.current);
}
