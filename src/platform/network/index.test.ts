import { away } from '#/platform/app-state/awayStandIn';
import { wait } from '#/utils/wait';
import type { network as androidNetwork } from './index';

const phone = { tell: (_state: object) => {}, state: { isConnected: true, isInternetReachable: true } };

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => phone.state,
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

test.each([true, false])('asks the backend where the system’s own check fails: %s', async (isAnswered) => {
  const ask = jest.fn(async () => (isAnswered ? {} : Promise.reject(new Error('No route'))));
  globalThis.fetch = ask as never;
  for (const isConnected of [false, true, true]) phone.tell({ isConnected, isInternetReachable: false });
  await wait(0);
  expect(network.current()).toEqual({ isConnected: true, isInternetReachable: isAnswered });
  expect(ask).toHaveBeenCalledTimes(1);
});

test('an app that Android kept from the network while it was away is online again after its return', async () => {
  const kept = { isConnected: false, isInternetReachable: false };
  away.set(true);
  phone.tell(kept);
  phone.state = kept;
  away.set(false);
  await wait(100);
  expect(network.current().isConnected).toBe(false);
  phone.state = { isConnected: true, isInternetReachable: true };
  await wait(300);
  expect(network.current()).toEqual(phone.state);
});
