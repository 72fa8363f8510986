import * as ExpoUpdates from 'expo-updates';

import { restartScript } from '#/platform/startLink';
import type { ReloadOptions, Updates, UpdatesState } from './types';

export type { ReloadOptions, Updates, UpdatesState };

export const updates: Updates = {
  isEnabled: ExpoUpdates.isEnabled,
  updateId: ExpoUpdates.updateId,
  isEmbeddedLaunch: ExpoUpdates.isEmbeddedLaunch,
};

export function useUpdates(): UpdatesState {
  const { isUpdatePending, checkError, downloadError } = ExpoUpdates.useUpdates();
  return { isUpdatePending, checkError, downloadError };
}

export async function downloadUpdate(): Promise<void> {
  const { isAvailable } = await ExpoUpdates.checkForUpdateAsync();
  if (isAvailable) await ExpoUpdates.fetchUpdateAsync();
}

export const reload = (options?: ReloadOptions): Promise<void> =>
  restartScript(() => ExpoUpdates.reloadAsync(options));
