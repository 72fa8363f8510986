import type { network as androidNetwork } from './index';

const phone = { tell: (_state: object) => {} };

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }),
  addNetworkStateListener: (listener: typeof phone.tell) => (phone.tell = listener),
}));

const { network } = jest.requireActual<{ network: typeof androidNetwork }>('./index.ts');

test('a signal that only grows weaker is no news', async () => {
  const heard: (boolean | null)[] = [];
  await network.read();
  network.subscribe(({ isConnected }) => heard.push(isConnected));
  for (const isConnected of [true, true, false, false, true]) {
    phone.tell({ type: 'WIFI', isConnected, isInternetReachable: isConnected });
  }
  expect(heard).toEqual([false, true]);
});

test('an answer counts for more than the system’s own check, until the connection goes', () => {
  const isReachable = (isConnected: boolean) => {
    phone.tell({ type: 'WIFI', isConnected, isInternetReachable: false });
    return network.current().isInternetReachable;
  };
  expect(isReachable(true)).toBe(false);
  network.confirm();
  expect([isReachable(true), isReachable(false), isReachable(true)]).toEqual([true, false, false]);
});
