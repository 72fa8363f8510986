import type { ReloadOptions, Updates, UpdatesState } from './types';

export const updates: Updates = { isEnabled: false, updateId: null, isEmbeddedLaunch: true };

export const useUpdates = (): UpdatesState => ({ isUpdatePending: false });

/** A browser loads the newest version by itself. */
export async function downloadUpdate(): Promise<void> {}

export async function reload(_options?: ReloadOptions): Promise<void> {
  globalThis.location.reload();
}
