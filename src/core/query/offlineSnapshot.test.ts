import { QueryClient } from '@tanstack/react-query';
import { persistQueryClientRestore, persistQueryClientSave } from '@tanstack/react-query-persist-client';

import { AppStorage } from '#/core/storage/stores';
import { network } from '#/platform/network';
import { persistOptions } from './offlineSnapshot';

const PAGE = ['GetPublicProfilePage', { profileId: 7 }];
const read = jest.spyOn(network, 'read');

async function start({ isConnected }: { isConnected: boolean | null }) {
  read.mockResolvedValue({ isConnected, isInternetReachable: isConnected });
  const queryClient = new QueryClient();
  await persistQueryClientRestore({ ...persistOptions, queryClient });
  return queryClient.getQueryCache().getAll();
}

/** The first write happens at once, later ones wait until it is two seconds old. */
async function save(queryClient: QueryClient) {
  await persistQueryClientSave({ ...persistOptions, queryClient });
  await jest.advanceTimersByTimeAsync(2000);
}

test('only the pages last seen are kept, and only a start without a connection shows them', async () => {
  jest.useFakeTimers();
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
