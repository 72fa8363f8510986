import clean from 'semver/functions/clean';
import gte from 'semver/functions/gte';
import lt from 'semver/functions/lt';

import { ServiceSettings } from '#/core/settings/buildConstants';
import { appInfo } from '#/platform/app-info';
import { inTime } from '#/utils/inTime';

/** The splash waits for this lookup, so a slow store page must not hold the app up. */
const STORE_PAGE_TIMEOUT_MS = 4000;

const STORE_PAGE_HEADERS = {
  'User-Agent':
    'Mozilla/5.0 (Linux; Android 6.0.1; Nexus 5X Build/MMB29P) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/41.0.2272.96 Mobile Safari/537.36',
  'sec-fetch-site': 'same-origin',
};

interface Versions {
  controlledVersion: string;
  storeVersion: string;
  /** Cleaned already. */
  deviceVersion: string;
}

export interface ControlledUpdateStoreValue {
  minSupported: string;
  minRecommended: string;
}

export const isControlledUpdateStoreValue = (value: unknown): value is ControlledUpdateStoreValue =>
  typeof value === 'object' && value !== null && 'minSupported' in value && 'minRecommended' in value;

export const ControlledUpdateUtils = {
  getStoreUrl: () => `market://details?id=${appInfo.applicationId}`,

  /** What the store offers now; nothing when its page can't be read. */
  async getLatestAvailableReleaseFromStores(): Promise<string | undefined> {
    if (!appInfo.applicationId) return undefined;
    const query = `id=${encodeURIComponent(appInfo.applicationId)}&hl=gb`;
    try {
      return await inTime(STORE_PAGE_TIMEOUT_MS, async (signal) => {
        const answer = await fetch(`${ServiceSettings.storePageHost}/store/apps/details?${query}`, {
          headers: STORE_PAGE_HEADERS,
          signal,
        });
        if (!answer.ok) return undefined;
        return /\[\[\[['"](\d+(?:\.\d+)+)['"]\]\]\],/.exec(await answer.text())?.[1];
      });
    } catch {
      return undefined;
    }
  },

  cleanVersion: (version: string) => clean(version) ?? undefined,

  /** Don't ask for an update that the store doesn't offer yet. */
  shouldTriggerControlledUpdate({ controlledVersion, storeVersion, deviceVersion }: Versions) {
    const controlled = clean(controlledVersion);
    const store = clean(storeVersion);
    if (!controlled || !store) return false;
    return lt(deviceVersion, controlled) && gte(store, controlled);
  },
};
