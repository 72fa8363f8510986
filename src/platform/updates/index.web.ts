import { dropRepeats } from '#/utils/dropRepeats';
import type { ReloadOptions, Updates, UpdatesState } from './types';

export const updates: Updates = { isEnabled: false, updateId: null, isEmbeddedLaunch: true };

export const useUpdates = (): UpdatesState => ({ isUpdatePending: false });

/** A browser loads the newest version by itself. */
export async function downloadUpdate(): Promise<void> {}

/** Browsers crash under a burst of reloads, as when another tab deletes all that it has stored. */
export const reload = dropRepeats(async (_options?: ReloadOptions) => globalThis.location.reload(), 1000);
