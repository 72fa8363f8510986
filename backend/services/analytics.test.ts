/*
 * Starts a real backend and checks over HTTP which analytics requests it accepts, with which
 * status, and how many records they leave behind. One backend serves all the tests, and the reset
 * before each empties its records, so the counts do not depend on the order of the tests.
 */
import { development } from '../../settings/development';
import { startBackend, type Backend } from '../server';

const { RUDDER_STACK_WRITE_KEY, AMPLITUDE_API_KEY } = development.constants;
const RUDDER_STACK = '/services/rudderstack/v1/batch';
const AMPLITUDE = '/services/amplitude/2/httpapi';

let backend: Backend;

beforeAll(async () => {
  backend = await startBackend({ port: 0 });
});
afterAll(() => backend.close());
beforeEach(() => backend.reset());

/**
 * The write key is the user name of Basic authentication and the password is empty, hence the
 * colon after the key.
 */
const basic = (key: string) => `Basic ${btoa(`${key}:`)}`;
const post = (path: string, body: object, authorization: string) =>
  fetch(backend.origin + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: authorization },
    body: JSON.stringify(body),
  });

const play = {
  type: 'track',
  event: 'Track Played',
  anonymousId: 'phone',
  messageId: '1',
  timestamp: '2026-01-01T00:00:00.000Z',
};
/**
 * 'phone-1' has seven characters and clears the usual minimum of five, so in the last case '501'
 * alone causes the refusal.
 */
const event = { event_type: '$exposure', device_id: 'phone-1' };

test.each<[string, number, string, object, string]>([
  ['RudderStack with its key', 200, RUDDER_STACK, { batch: [play] }, basic(RUDDER_STACK_WRITE_KEY)],
  ['RudderStack with a wrong key', 401, RUDDER_STACK, { batch: [play] }, basic('other')],
  [
    'a message of nobody',
    400,
    RUDDER_STACK,
    { batch: [{ ...play, anonymousId: '' }] },
    basic(RUDDER_STACK_WRITE_KEY),
  ],
  ['Amplitude with its key', 200, AMPLITUDE, { api_key: AMPLITUDE_API_KEY, events: [event] }, ''],
  ['Amplitude with a wrong key', 400, AMPLITUDE, { api_key: 'other', events: [event] }, ''],
  [
    'a short user id, which has to be allowed',
    400,
    AMPLITUDE,
    { api_key: AMPLITUDE_API_KEY, events: [{ ...event, user_id: '501' }] },
    '',
  ],
])('%s: %i', async (_case, status, path, body, authorization) => {
  expect((await post(path, body, authorization)).status).toBe(status);
  const records = await (await fetch(`${backend.origin}/control/records?service=analytics`)).json();
  // A refused request has to leave no record at all.
  expect(records).toHaveLength(status === 200 ? 1 : 0);
});

test('experiments are only told with the key and a user', async () => {
  await post('/control/experiments', { copy: { key: 'treatment' } }, '');
  // The user is a raw query string, so an empty one asks without naming anybody.
  const ask = (user: string, authorization: string) =>
    fetch(`${backend.origin}/services/amplitude/v1/vardata?${user}`, {
      headers: { Authorization: authorization },
    });
  const answer = await ask('device_id=phone-1', `Api-Key ${AMPLITUDE_API_KEY}`);
  expect(await answer.json()).toEqual({ copy: { key: 'treatment' } });
  expect((await ask('device_id=phone-1', 'Api-Key other')).status).toBe(401);
  // The key is right here, so the 400 comes from the missing user.
  expect((await ask('', `Api-Key ${AMPLITUDE_API_KEY}`)).status).toBe(400);
});
