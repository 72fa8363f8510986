import type { push as androidPush } from './index';

type Response = { notification: object };

const phone = { last: null as Response | null, tap: (_response: Response) => {} };

jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationHandler: () => {},
  setNotificationChannelAsync: async () => null,
  getLastNotificationResponse: () => phone.last,
  addNotificationResponseReceivedListener: (listener: typeof phone.tap) => (phone.tap = listener),
}));

const tapped = (identifier: string): Response => ({
  notification: {
    date: 1,
    request: { identifier, trigger: null, content: { data: { screen: identifier } } },
  },
});

/** What a fresh start of the script sees; the store outlives it. */
function start() {
  jest.resetModules();
  return jest.requireActual<{ push: typeof androidPush }>('./index.ts').push;
}

test('a notification opens its screen once, even when the phone delivers it again', async () => {
  phone.last = tapped('a');
  const push = start();
  const opened: string[] = [];
  push.onOpened(({ id }) => opened.push(id));

  expect(await push.takeInitialMessage()).toMatchObject({ id: 'a', data: { screen: 'a' } });
  phone.tap(tapped('a'));
  phone.tap(tapped('b'));
  expect(opened).toEqual(['b']);

  expect(await start().takeInitialMessage()).toBeNull();
});
