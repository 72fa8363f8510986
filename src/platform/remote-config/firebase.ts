import { getApps } from '@react-native-firebase/app';
import {
  activate,
  ensureInitialized,
  fetchAndActivate,
  getRemoteConfig,
  getValue,
  onConfigUpdate,
} from '@react-native-firebase/remote-config';

import type { RemoteConfig } from './types';

/** Without Google's file a build has no Firebase app, and uses the defaults. */
const config = getApps().length > 0 ? getRemoteConfig() : null;
let defaults: Record<string, string> = {};

/** Remote configuration by Firebase. */
export const remoteConfig: RemoteConfig = {
  setDefaults(next) {
    defaults = next;
    if (config) config.defaultConfig = next;
  },
  setSettings({ minimumFetchIntervalMs, fetchTimeoutMs }) {
    if (!config) return;
    config.settings = {
      minimumFetchIntervalMillis: minimumFetchIntervalMs,
      fetchTimeoutMillis: fetchTimeoutMs,
    };
  },
  async fetchAndActivate() {
    if (!config) return false;
    const hasNewValues = await fetchAndActivate(config);
    await ensureInitialized(config);
    return hasNewValues;
  },
  activate: async () => config !== null && activate(config),
  getValue(key) {
    if (!config) return { text: defaults[key] ?? '', source: key in defaults ? 'default' : 'static' };
    const value = getValue(config, key);
    return { text: value.asString(), source: value.getSource() };
  },
  get lastFetch() {
    return {
      status: config?.lastFetchStatus ?? 'no_fetch_yet',
      time: Math.max(0, config?.fetchTimeMillis ?? 0),
    };
  },
  onUpdate(listener, onError) {
    if (!config) return () => {};
    return onConfigUpdate(config, {
      next: (update) => listener([...update.getUpdatedKeys()]),
      error: onError,
      complete() {},
    });
  },
};
