import { createSubject } from '#/platform/observable';
import { createAmplitudeClient } from './amplitude';
import { createRudderStackClient } from './rudderStack';

const mockAppState = createSubject('active');
jest.mock('#/platform/app-state', () => ({
  get appState() {
    return mockAppState;
  },
}));

const post = jest.fn();
const deliver = () => jest.advanceTimersByTimeAsync(1000);
const lastBody = () => JSON.parse(post.mock.lastCall[1].body);

beforeEach(() => {
  jest.useFakeTimers();
  post.mockReset().mockResolvedValue({ status: 200 });
  globalThis.fetch = post;
  mockAppState.set('active');
});
afterEach(() => jest.useRealTimers());

test('RudderStack hears who did what, including events from before the phone was known', async () => {
  const client = createRudderStackClient({ mustArrive: () => false });
  client.track('Application Opened', { version: '1.0.0' });
  await deliver();
  client.setup({ dataPlaneUrl: 'https://plane.test', writeKey: 'key', anonymousId: 'phone' });
  client.identify({ name: 'Ada' }, { externalId: [{ id: 'af', type: 'appsflyerExternalId' }] }, '1');
  client.reset();
  client.screen('Landing', {});
  await deliver();

  const [url, { headers }] = post.mock.lastCall;
  expect([url, headers.Authorization]).toEqual(['https://plane.test/v1/batch', `Basic ${btoa('key:')}`]);
  expect(lastBody().batch).toMatchObject([
    { type: 'track', event: 'Application Opened', anonymousId: 'phone', messageId: expect.any(String) },
    {
      type: 'identify',
      userId: '1',
      context: { traits: { name: 'Ada' }, externalId: [{ id: 'af', type: 'appsflyerExternalId' }] },
    },
    { type: 'screen', name: 'Landing', anonymousId: 'phone' },
  ]);
  expect(lastBody().batch[2]).not.toHaveProperty('userId');
});

test('an Amplitude session outlives a short absence, and neither a long one nor a sign-out', async () => {
  const client = createAmplitudeClient();
  await client.setup({ url: 'https://amplitude.test', apiKey: 'key' });
  const leaveFor = async (seconds: number) => {
    mockAppState.set('background');
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    mockAppState.set('active');
  };
  const report = async () => {
    client.track('$exposure', {});
    await deliver();
    return lastBody().events[0];
  };

  client.setUserId('1');
  const first = await report();
  await jest.advanceTimersByTimeAsync(60_000);
  await leaveFor(20);
  const afterShort = await report();
  await leaveFor(31);
  const afterLong = await report();
  await client.reset();
  const afterReset = await report();

  expect(afterShort.session_id).toBe(first.session_id);
  expect(afterLong.session_id).toBeGreaterThan(first.session_id);
  expect(afterLong).toMatchObject({ user_id: '1', device_id: first.device_id });
  expect(afterReset.session_id).toBeGreaterThan(afterLong.session_id);
  expect(afterReset.device_id).not.toBe(first.device_id);
  expect(afterReset).not.toHaveProperty('user_id');
});
