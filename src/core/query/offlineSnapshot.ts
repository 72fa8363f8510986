import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import type { PersistedClient, PersistQueryClientProviderProps } from '@tanstack/react-query-persist-client';

import { logContext } from '#/core/logger/logContext';
import { AppStorage, createAsyncStorage } from '#/core/storage/stores';
import { network } from '#/platform/network';
import { ArrayUtils } from '#/utils/ArrayUtils';
import { registerReset } from '../resets/sessionResets';
import { InvalidateQueryKeys } from './queryKeys';

type Queries = PersistedClient['clientState']['queries'];

const SNAPSHOT_KEY = 'query-snapshot';
const MONTH = 30 * 24 * 60 * 60 * 1000;

/** What can be read without a connection. */
const OFFLINE_MODE_QUERY_KEYS: unknown[] = [
  'GetPublicProfilePage',
  InvalidateQueryKeys.GetOwnedPaginatedItems,
  // What invited friends have unlocked stays open.
  'InviteFriendsPage',
];

const storage = createAsyncStorage(AppStorage);

/** One's own from before this start: the cache begins without it, and is written in its place. */
let earlier: Queries | undefined;
registerReset('queries', () => void (earlier = []));

const snapshotStorage = {
  ...storage,
  /** Read back only when the app starts without a connection: online, fresh data is better than old. */
  async getItem(key: string) {
    earlier = undefined;
    return (await network.read()).isConnected === false ? storage.getItem(key) : null;
  },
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

/** All of it is written anew each time, and each profile takes about 60 kB. */
const MOST_PROFILES = 10;

const profileOf = ({ queryKey }: Queries[number]) =>
  (queryKey.find((part) => typeof part === 'object') as { profileId?: unknown } | undefined)?.profileId;

/** Of all profiles, only one's own and those that were read last. */
function chooseQueries(queries: Queries) {
  const latestFirst = [...queries].sort((one, other) => other.state.dataUpdatedAt - one.state.dataUpdatedAt);
  const profiles = [...new Set([undefined, logContext.profileId, ...latestFirst.map(profileOf)])].slice(
    0,
    MOST_PROFILES + 1,
  );
  return queries.filter((query) => profiles.includes(profileOf(query)));
}

/** What is stored of one's own, unless it can no longer be shown. */
function readOwn(version: string): Queries {
  const owners = [undefined, logContext.profileId] as unknown[];
  try {
    const { buster, clientState }: PersistedClient = JSON.parse(AppStorage.getString(SNAPSHOT_KEY) ?? '');
    return clientState.queries.filter(
      (query) =>
        buster === version &&
        owners.includes(profileOf(query)) &&
        query.state.dataUpdatedAt > Date.now() - MONTH,
    );
  } catch {
    return [];
  }
}

let kept: unknown[] = [];

export const persistOptions: PersistQueryClientProviderProps['persistOptions'] = {
  persister: {
    ...persister,
    /** Called after each change of the whole cache, most of which concern nothing that is kept. */
    persistClient(client) {
      const last = kept;
      const queries = chooseQueries(client.clientState.queries);
      kept = queries.map(({ state }) => state.data);
      if (ArrayUtils.isEqual(kept, last)) return;
      if (queries.length > 0) {
        earlier ??= readOwn(client.buster);
        const isMissing = (query: Queries[number]) =>
          !queries.some(({ queryHash }) => queryHash === query.queryHash);
        queries.push(...earlier.filter(isMissing));
      }
      return persister.persistClient({ ...client, clientState: { ...client.clientState, queries } });
    },
  },
  /**
   * To be raised once older records can no longer be shown. Were it the app's version, each update would take their
   * collection from people who are offline.
   */
  buster: '1',
  maxAge: MONTH,
  dehydrateOptions: {
    shouldDehydrateQuery: ({ queryKey, state }) =>
      state.status === 'success' && OFFLINE_MODE_QUERY_KEYS.includes(queryKey[0]),
    shouldDehydrateMutation: () => false,
  },
};
