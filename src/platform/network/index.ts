import * as ExpoNetwork from 'expo-network';
import { useSyncExternalStore } from 'react';

import { appInfo } from '#/platform/app-info';
import { createSubject } from '#/platform/observable';
import { inTime } from '#/utils/inTime';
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

ExpoNetwork.addNetworkStateListener(hear);
// Without an answer the state stays unknown, which doesn't count as offline.
const firstReport = ExpoNetwork.getNetworkStateAsync().then(hear, () => {});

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
