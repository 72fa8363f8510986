import { QueryClient } from '@tanstack/react-query';
import { persistQueryClientRestore, persistQueryClientSave } from '@tanstack/react-query-persist-client';

import { logContext } from '#/core/logger/logContext';
import { AppStorage } from '#/core/storage/stores';
import { network } from '#/platform/network';
import { runResets } from '../resets/sessionResets';
import { persistOptions } from './offlineSnapshot';

const PAGE = ['GetPublicProfilePage', { profileId: 7 }];
const read = jest.spyOn(network, 'read');

async function start({ isConnected, ...options }: { isConnected: boolean | null; buster?: string }) {
  read.mockResolvedValue({ isConnected, isInternetReachable: isConnected });
  const queryClient = new QueryClient();
  await persistQueryClientRestore({ ...persistOptions, ...options, queryClient });
  return queryClient.getQueryCache().getAll();
}

/** The first write happens at once, later ones wait until it is two seconds old. */
async function save(queryClient: QueryClient) {
  await persistQueryClientSave({ ...persistOptions, queryClient });
  await jest.advanceTimersByTimeAsync(2000);
}

jest.useFakeTimers();

test('is written again only when something in it has changed, and not read where older records can’t be shown', async () => {
  const queryClient = new QueryClient();
  queryClient.setQueryData(PAGE, 'Ada');
  await save(queryClient);
  const write = jest.spyOn(AppStorage, 'set');
  queryClient.setQueryData(['GetFeedPost', 1], 'liked');
  await save(queryClient);
  expect(write).not.toHaveBeenCalled();

  queryClient.setQueryData(PAGE, 'Ada Lovelace');
  await save(queryClient);
  expect(write).toHaveBeenCalledTimes(1);
  expect(await start({ isConnected: false })).toHaveLength(1);
  expect(await start({ isConnected: false, buster: 'another version' })).toEqual([]);
});

test('only the pages last seen are kept, and only a start without a connection shows them', async () => {
  const queryClient = new QueryClient();
  queryClient.setQueryData(PAGE, 'Ada');
  queryClient.setQueryData(['GetAuthenticatedUser', 1], 'private');
  await save(queryClient);
  expect(JSON.stringify(AppStorage.getString('query-snapshot'))).not.toContain('private');

  await save(new QueryClient());
  expect(await start({ isConnected: true })).toEqual([]);
  expect(await start({ isConnected: null })).toEqual([]);
  expect((await start({ isConnected: false })).map(({ state }) => state.data)).toEqual(['Ada']);

  jest.setSystemTime(Date.now() + 32 * 24 * 60 * 60 * 1000);
  expect(await start({ isConnected: false })).toEqual([]);
  expect(AppStorage.getAllKeys()).toEqual([]);
});

test('however many profiles are looked at, it keeps the last of them, and one’s own', async () => {
  logContext.setProfileIdReader(() => 1);
  const queryClient = new QueryClient();
  queryClient.setQueryData(['InviteFriendsPage'], 'unlocked');
  for (let profileId = 1; profileId <= 30; profileId++) {
    jest.advanceTimersByTime(1000);
    queryClient.setQueryData(['GetPublicProfilePage', { profileId }], profileId);
    queryClient.setQueryData(['GetOwnedPaginatedItems', 'infinite', { profileId }], profileId);
  }
  await save(queryClient);
  const data = (await start({ isConnected: false })).map(({ state }) => state.data);
  const others = [22, 23, 24, 25, 26, 27, 28, 29, 30];
  expect(data).toEqual(['unlocked', ...[1, ...others].flatMap((id) => [id, id])]);

  // After a start with a connection, the cache is empty again.
  await start({ isConnected: true });
  const next = new QueryClient();
  next.setQueryData(['GetPublicProfilePage', { profileId: 8 }], 8);
  await save(next);
  const later = (await start({ isConnected: false })).map(({ state }) => state.data);
  expect(later).toEqual([8, 'unlocked', 1, 1]);
});

test('the next person’s holds nothing of the last one’s', async () => {
  const saveNew = async (key: unknown[]) => {
    const queryClient = new QueryClient();
    queryClient.setQueryData(key, key);
    await save(queryClient);
  };
  await saveNew(['InviteFriendsPage']);
  await start({ isConnected: true });
  await saveNew(PAGE);
  AppStorage.clearAll();
  await runResets('sign-out');
  await saveNew(['GetPublicProfilePage', { profileId: 8 }]);
  expect(await start({ isConnected: false })).toHaveLength(1);
});
