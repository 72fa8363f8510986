jest.mock('expo-crypto', () => ({ randomUUID: () => String(Math.random()) }));

/** With a memory of its own, and the device's storage. */
function openApp(userId = 1) {
  jest.resetModules();
  const { signIn } = require('#/states/testing/signIn') as typeof import('#/states/testing/signIn');
  signIn(userId);
  const { runResets } =
    require('#/core/resets/sessionResets') as typeof import('#/core/resets/sessionResets');
  const { draftOf } = require('./draftOf') as typeof import('./draftOf');
  return {
    ...(require('./tries') as typeof import('./tries')),
    runResets,
    blast: draftOf('blast'),
  };
}
type App = ReturnType<typeof openApp>;
type Try = ReturnType<App['beginTry']>;

const POST = { of: 'Post', input: {} };
const BLAST = { of: 'Blast', input: {} };
const WRITTEN = { ...BLAST, draft: 'blast' };

const pass = (minutes: number) => jest.setSystemTime(Date.now() + minutes * 60_000);

beforeAll(() => void openApp(), 60_000);
beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});

test.each<[string, boolean, (app: App, own: Try) => unknown]>([
  ['the app was closed', true, () => {}],
  ['the session has expired', true, (app) => app.runResets('expiry')],
  ['somebody else has sent something', true, () => openApp(2).beginTry(POST)],
  ['its outcome was heard', false, (_app, { fail }) => fail({ status: 400 })],
  ['its text has stood in its form for an hour', true, () => pass(60)],
  [
    'its text was changed and changed back',
    true,
    ({ blast }) => {
      blast.put('Hi!');
      pass(60);
      blast.put('Hi');
    },
  ],
  [
    'its text was written anew an hour later',
    false,
    ({ blast }) => {
      blast.put('');
      pass(60);
      blast.put('Hi');
    },
  ],
])('a change that is asked for again once %s counts as the same: %s', async (_case, isSame, then) => {
  const app = openApp();
  app.blast.put('Hi');
  const own = app.beginTry(WRITTEN);
  await then(app, own);
  expect(openApp().beginTry(WRITTEN).requestId === own.requestId).toBe(isSame);
});

test('two tabs of one browser keep what the other doesn’t know the outcome of', () => {
  const [own, other] = [openApp(), openApp()];
  other.beginTry(POST);
  const { requestId } = own.beginTry(BLAST);
  other.beginTry(POST);
  expect(openApp().beginTry(BLAST).requestId).toBe(requestId);
});
