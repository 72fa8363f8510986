import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import type { PersistQueryClientProviderProps } from '@tanstack/react-query-persist-client';

import { AppStorage, createAsyncStorage } from '#/core/storage/stores';
import { appInfo } from '#/platform/app-info';
import { network } from '#/platform/network';
import { updates } from '#/platform/updates';
import { ArrayUtils } from '#/utils/ArrayUtils';
import { InvalidateQueryKeys } from './queryKeys';

const SNAPSHOT_KEY = 'query-snapshot';
const MONTH = 30 * 24 * 60 * 60 * 1000;

/** What can be read without a connection. */
const OFFLINE_MODE_QUERY_KEYS: unknown[] = [
  'GetPublicProfilePage',
  InvalidateQueryKeys.GetOwnedPaginatedItems,
];

const storage = createAsyncStorage(AppStorage);

const snapshotStorage = {
  ...storage,
  /** Read back only when the app starts without a connection: online, fresh data is better than old. */
  getItem: async (key: string) =>
    (await network.read()).isConnected === false ? storage.getItem(key) : null,
  /** A cache with nothing worth keeping must not replace a snapshot that has something. */
  setItem: async (key: string, text: string) => {
    if (!text.includes('"queries":[]')) await storage.setItem(key, text);
  },
};

const persister = createAsyncStoragePersister({
  storage: snapshotStorage,
  key: SNAPSHOT_KEY,
  throttleTime: 2000,
});

let kept: unknown[] = [];

export const persistOptions: PersistQueryClientProviderProps['persistOptions'] = {
  persister: {
    ...persister,
    /** Called after each change of the whole cache, most of which concern nothing that is kept. */
    persistClient(client) {
      const last = kept;
      kept = client.clientState.queries.map(({ state }) => state.data);
      if (!ArrayUtils.isEqual(kept, last)) return persister.persistClient(client);
    },
  },
  /** Another version may expect other fields. */
  buster: [appInfo.version, appInfo.buildNumber, updates.updateId].join(),
  maxAge: MONTH,
  dehydrateOptions: {
    shouldDehydrateQuery: ({ queryKey, state }) =>
      state.status === 'success' && OFFLINE_MODE_QUERY_KEYS.includes(queryKey[0]),
    shouldDehydrateMutation: () => false,
  },
};
