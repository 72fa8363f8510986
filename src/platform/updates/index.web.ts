import { useSyncExternalStore } from 'react';

import { createSubject } from '#/platform/observable';
import { testBridge } from '#/platform/test-bridge';
import type { ReloadOptions, Updates, UpdatesState } from './types';

const state = createSubject<UpdatesState>({ isUpdatePending: false });

testBridge.expose('setUpdate', (next: Partial<Record<keyof UpdatesState, boolean | string>>) =>
  state.set({
    isUpdatePending: Boolean(next.isUpdatePending),
    checkError: next.checkError ? new Error(String(next.checkError)) : undefined,
    downloadError: next.downloadError ? new Error(String(next.downloadError)) : undefined,
  }),
);

export const updates: Updates = { isEnabled: false, updateId: null, isEmbeddedLaunch: true };

export function useUpdates(): UpdatesState {
  return useSyncExternalStore(state.subscribe, state.current);
}

/** A browser loads the newest version by itself. */
export async function downloadUpdate(): Promise<void> {}

export async function reload(_options?: ReloadOptions): Promise<void> {
  globalThis.location.reload();
}
