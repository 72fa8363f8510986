import type { ReloadScreenOptions } from 'expo-updates';

export interface Updates {
  isEnabled: boolean;
  updateId: string | null;
  isEmbeddedLaunch: boolean;
}

export interface UpdatesState {
  /** A new version is downloaded and starts with the next reload. */
  isUpdatePending: boolean;
  checkError?: Error;
  downloadError?: Error;
}

/** What covers the screen while the app starts again. */
export interface ReloadOptions {
  reloadScreenOptions?: ReloadScreenOptions;
}
