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
    ...(require('./requestIds') as typeof import('./requestIds')),
    runResets,
    blast: draftOf('blast'),
  };
}
type App = ReturnType<typeof openApp>;

const pass = (minutes: number) => jest.setSystemTime(Date.now() + minutes * 60_000);

beforeAll(() => void openApp(), 60_000);
beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});

test.each<[string, boolean, (app: App, id: string) => unknown]>([
  ['the app was closed', true, () => {}],
  ['the session has expired', true, (app) => app.runResets('expiry')],
  ['somebody else has sent something', true, () => openApp(2).claimRequestId('Post')],
  ['its outcome was heard', false, (app, id) => app.releaseRequestId('Blast', id)],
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
  const id = app.claimRequestId('Blast', { draft: 'blast' });
  await then(app, id);
  expect(openApp().claimRequestId('Blast', { draft: 'blast' }) === id).toBe(isSame);
});

test('two tabs of one browser keep what the other doesn’t know the outcome of', () => {
  const [own, other] = [openApp(), openApp()];
  other.claimRequestId('Post');
  const id = own.claimRequestId('Blast');
  other.claimRequestId('Post');
  expect(openApp().claimRequestId('Blast')).toBe(id);
});
