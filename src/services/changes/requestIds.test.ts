jest.mock('expo-crypto', () => ({ randomUUID: () => String(Math.random()) }));

/** With a memory of its own, and the device's storage. */
function openApp() {
  jest.resetModules();
  const { runResets } =
    require('#/core/resets/sessionResets') as typeof import('#/core/resets/sessionResets');
  return { ...(require('./requestIds') as typeof import('./requestIds')), runResets };
}

test.each<[string, boolean, (app: ReturnType<typeof openApp>, id: string) => unknown]>([
  ['the app was closed', true, () => {}],
  ['the session has expired', true, (app) => app.runResets('expiry')],
  ['its outcome was heard', false, (app, id) => app.releaseRequestId('Blast', id)],
])('a change that is asked for again once %s counts as the same: %s', async (_case, isSame, then) => {
  const app = openApp();
  const id = app.claimRequestId('Blast');
  await then(app, id);
  expect(openApp().claimRequestId('Blast') === id).toBe(isSame);
});

test('two tabs of one browser keep what the other doesn’t know the outcome of', () => {
  const [own, other] = [openApp(), openApp()];
  other.claimRequestId('Post');
  const id = own.claimRequestId('Blast');
  globalThis.dispatchEvent(new Event('storage'));
  other.claimRequestId('Post');
  expect(openApp().claimRequestId('Blast')).toBe(id);
});
