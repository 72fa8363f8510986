jest.mock('expo-crypto', () => ({ randomUUID: () => String(Math.random()) }));
jest.mock('#/services/toast/systemToasts');

const sent: string[] = [];
let answer: () => unknown;
const body = { quizId: 13, profileId: 7, score: 10, completedAt: '2026-05-17', timeSpentMilliseconds: 1 };
const RESULT = { kind: 'quiz-result', id: '13', body } as const;

/** With a memory of its own, and the device's storage. */
function openApp() {
  jest.resetModules();
  const { signIn } = require('#/states/testing/signIn') as typeof import('#/states/testing/signIn');
  const resets = require('#/core/resets/sessionResets') as typeof import('#/core/resets/sessionResets');
  const errors =
    require('#/api/oblune/oblune-client/errors') as typeof import('#/api/oblune/oblune-client/errors');
  const { change } = require('./change') as typeof import('./change');
  const kept = require('./kept') as typeof import('./kept');
  return {
    ...kept,
    ...errors,
    ...resets,
    signIn,
    waiting: () => kept.keptOf(RESULT.kind).length,
    store: () =>
      void change({
        of: 'quiz 13',
        input: {},
        keep: RESULT,
        async send({ requestId }) {
          sent.push(requestId!);
          return answer();
        },
      }).catch(() => {}),
  };
}
type App = ReturnType<typeof openApp>;

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
const never = () => new Promise(() => {});
const fail = (error: unknown) => () => Promise.reject(error);
const gateway = (status: number) => fail(Object.assign(new Error(), { status }));

// The first one reads all modules.
beforeAll(openApp, 60_000);
beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  sent.length = 0;
});

test.each<[string, (app: App) => unknown, (app: App) => unknown]>([
  ['the app was closed while it was on its way', () => (answer = never), () => {}],
  [
    'the session has expired',
    () => (answer = fail(new Error('Network Error'))),
    (app) => app.runResets('expiry'),
  ],
  ['somebody else was signed in', () => (answer = never), (app) => app.signIn(2)],
])('what was earned is sent under the same id after %s', async (_case, before, between) => {
  const app = openApp();
  app.signIn(1);
  before(app);
  app.store();
  await pass(0);
  await between(app);

  const later = openApp();
  later.signIn(2);
  expect(later.waiting()).toBe(0);
  later.signIn(1);
  expect(later.waiting()).toBe(1);
  answer = () => 'stored';
  later.store();
  await pass(0);
  expect([new Set(sent).size, later.waiting()]).toEqual([1, 0]);
});

test.each([
  ['a cut connection', fail(new Error('Network Error')), true],
  ['an impatient gateway', gateway(408), true],
  ['a busy one', gateway(429), true],
  ['an expired session', gateway(401), true],
  ['a refusal', gateway(403), false],
])('after %s it is sent again by itself: %s', async (_case, end, isSentAgain) => {
  const app = openApp();
  app.signIn(1);
  answer = end;
  app.store();
  await pass(0);
  answer = () => 'stored';
  await pass(60_000);
  expect([sent.length, app.waiting()]).toEqual([isSentAgain ? 2 : 1, 0]);
});

test('an answer leaves what has taken its place meanwhile', async () => {
  const app = openApp();
  app.signIn(1);
  answer = () => new Promise((resolve) => setTimeout(resolve, 1000));
  app.store();
  await pass(0);
  app.keep({ ...RESULT, body: { ...body, score: 11 } });
  await pass(1000);
  expect(app.keptOf(RESULT.kind)).toMatchObject([{ body: { score: 11 } }]);
});

test.each([
  ['expiry', ['draft', 'notification-preferences', 'post', 'quiz-result', 'watched-ad']],
  ['sign-out', ['draft', 'quiz-result', 'watched-ad']],
  ['deletion', []],
] as const)('after the session’s %s its owner still has %j', async (end, left) => {
  const app = openApp();
  app.signIn(1);
  const kinds = ['draft', 'notification-preferences', 'post', 'quiz-result', 'watched-ad'] as const;
  for (const kind of kinds) app.keep({ kind, id: '1', body: 'it' as never });
  await app.runResets(end);
  app.signIn(1);
  expect(kinds.filter((kind) => app.keptOf(kind).length > 0)).toEqual(left);
});

test('what can’t be read counts as nothing', () => {
  const app = openApp();
  app.signIn(1);
  app.keep(RESULT);
  for (const key of Object.keys(localStorage)) if (key.includes('kept')) localStorage.setItem(key, '{}');
  expect(app.waiting()).toBe(0);
});
