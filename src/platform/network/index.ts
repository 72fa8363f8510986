import * as ExpoNetwork from 'expo-network';
import { useSyncExternalStore } from 'react';

import { appInfo } from '#/platform/app-info';
import { appState } from '#/platform/app-state';
import { createSubject } from '#/platform/observable';
import { inTime } from '#/utils/inTime';
import { isOffline } from './isOffline';
import type { Network, NetworkState } from './types';

export type { NetworkState };

const state = createSubject<NetworkState>({ isConnected: null, isInternetReachable: null });

function tell(isConnected: boolean | null, isInternetReachable: boolean | null) {
  const before = state.current();
  if (before.isConnected === isConnected && before.isInternetReachable === isInternetReachable) return;
  state.set({ isConnected, isInternetReachable });
}

const PATIENCE_MS = 3000;

/** Any answer will do. */
const askBackend = () =>
  inTime(PATIENCE_MS, (signal) =>
    fetch(appInfo.extra.constants.OBLUNE_API_HOST, { method: 'HEAD', signal }),
  ).then(
    () => true,
    () => false,
  );

/** Some networks block the check by which Android finds out whether the internet can be reached. */
let secondOpinion: Promise<boolean> | null = null;

/** Android reports each change of the signal's strength as well. */
async function update({ isConnected = null, isInternetReachable = null }: Partial<NetworkState>) {
  if (!isConnected || isInternetReachable !== false) {
    secondOpinion = null;
    tell(isConnected, isInternetReachable);
    return;
  }
  tell(isConnected, state.current().isInternetReachable);
  const opinion = (secondOpinion ??= askBackend());
  const hasAnswered = await opinion;
  if (opinion !== secondOpinion) return;
  if (!hasAnswered) secondOpinion = null;
  tell(isConnected, hasAnswered);
}

const hear = (report: ExpoNetwork.NetworkState) => void update(report);
// Without an answer the state stays as it is. Unknown doesn't count as offline.
const ask = () => ExpoNetwork.getNetworkStateAsync().then(hear, () => {});

ExpoNetwork.addNetworkStateListener(hear);
const firstReport = ask();

const askAgain = () => void (isOffline(state.current()) && ask());

/**
 * Android keeps an app that is away from the network. That looks like a lost connection, and nothing reports its end,
 * which may come a moment after the app's return.
 */
appState.subscribe((status) => {
  if (status === 'active') [0, 300, 1000].forEach((delay) => setTimeout(askAgain, delay));
});

export const network: Network = {
  current: state.current,
  subscribe: state.subscribe,
  async read() {
    await firstReport;
    return state.current();
  },
};

export function useNetwork(): NetworkState {
  return useSyncExternalStore(network.subscribe, network.current);
}
