import type { Page } from '@playwright/test';

import { expect, signIn, test, type Bridge } from './support/test';

const feed = (page: Page) => page.getByRole('tab', { name: 'Feed' });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

const LISTENER = 'ravi@oblune.test';

async function open(page: Page) {
  await signIn(page, LISTENER);
  await expect(feed(page)).toBeVisible();
}

/** The app looks for new values when it comes back to the front; they take a moment to reach it. */
const returnUntil = (bridge: Bridge, isThere: () => Promise<void>) =>
  expect(async () => {
    await bridge('setForeground', false);
    await bridge('setForeground', true);
    await isThere();
  }).toPass();

test('a signed-in start records its milestones in order, and a reload keeps the user', async ({ page }) => {
  await signIn(page, LISTENER);
  await expect(feed(page)).toBeVisible();

  const readMarks = async (): Promise<string[]> => {
    const records = await (await page.request.get('/control/records?service=monitoring')).json();
    const marks = records.filter(({ type }: any) => type === 'timing').map(({ name }: any) => name);
    return marks.slice(marks.lastIndexOf('boot.js_first_frame'));
  };
  const milestones = [
    'boot.js_first_frame',
    'boot.onboarding_resolved',
    'boot.atoms_hydrated',
    'boot.fonts_loaded',
    'boot.splash_hidden',
  ];

  await page.reload();
  await expect(feed(page)).toBeVisible();
  await expect
    .poll(async () => (await readMarks()).filter((mark) => milestones.includes(mark)))
    .toEqual(milestones);
});

test('a malformed count of notifications takes nothing else away', async ({ page }) => {
  await page.route('**/api/graphql', (route) =>
    route.request().postData()?.includes('query GetProfileMessagesTotals')
      ? route.fulfill({ json: { data: { totals: null } } })
      : route.continue(),
  );
  const counted = page.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('query GetProfileMessagesTotals')),
  );
  await signIn(page, LISTENER);
  await counted;
  await expect(feed(page)).toBeVisible();
});

test('maintenance replaces the screens, at the start and later, and gives them back', async ({
  page,
  control,
  bridge,
}) => {
  const notice = page.getByText('We’ll be back');
  await control('flags', { maintenanceModeEnabled: true });
  await signIn(page, LISTENER);
  await expect(notice).toBeVisible();

  await control('flags', { maintenanceModeEnabled: false });
  await returnUntil(bridge, () => expect(feed(page)).toBeVisible({ timeout: 500 }));
  await expect(notice).toBeHidden();

  await control('flags', { maintenanceModeEnabled: true });
  await returnUntil(bridge, () => expect(notice).toBeVisible({ timeout: 500 }));
  await expect(feed(page)).toBeHidden();
});

test('a recommended update that was closed stays closed', async ({ page, control }) => {
  await control('flags', { controlledUpdate: { minSupported: '0.1.0', minRecommended: '9.0.0' } });
  await signIn(page, LISTENER);
  const banner = page.getByText('Update OBLUNE', { exact: true });
  await expect(banner).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(banner).toBeHidden();
  await page.reload();
  await expect(feed(page)).toBeVisible();
  await expect(banner).toBeHidden();
});

test('an update is offered first and then demanded, and both lead to the store', async ({
  page,
  control,
  bridge,
}) => {
  await open(page);
  await bridge('setInstalledApps', ['market']);
  const openedLinks = () => bridge('openedLinks');
  const store = 'market://details?id=app.oblune';

  await control('flags', { controlledUpdate: { minSupported: '0.1.0', minRecommended: '9.0.0' } });
  const offer = page.getByRole('button', { name: /^Update OBLUNE/ });
  await returnUntil(bridge, () => expect(offer).toBeVisible({ timeout: 500 }));
  await offer.click();
  await expect.poll(openedLinks).toEqual([store]);

  await control('flags', { controlledUpdate: { minSupported: '9.0.0', minRecommended: '9.0.0' } });
  await returnUntil(bridge, () => expect(button(page, 'Update')).toBeVisible({ timeout: 500 }));
  await expect(offer).toBeHidden();
  await button(page, 'Update').click();
  await expect.poll(openedLinks).toEqual([store, store]);

  await bridge('pressBack');
  await expect(button(page, 'Update')).toBeVisible();
  await expect(feed(page)).toBeHidden();
});

test('without a connection the app starts with the user it knows, and later misses nothing', async ({
  page,
}) => {
  await signIn(page, LISTENER);
  await expect(feed(page)).toBeVisible();

  const services = /\/(api|services)\//;
  await page.route(services, (route) => route.abort());
  await page.addInitScript(() =>
    Object.defineProperty(navigator, 'onLine', { get: () => 'isBack' in window }),
  );
  await page.reload();
  await expect(feed(page)).toBeVisible();

  await page.unroute(services);
  await page.evaluate(() => {
    Object.assign(window, { isBack: true });
    window.dispatchEvent(new Event('online'));
  });
  await expect(page.getByRole('button', { name: /Amara Osei/ }).first()).toBeVisible();
});

test('without a connection and a user the app starts on the landing screen', async ({ page }) => {
  await page.route(/\/(api|services)\//, (route) => route.abort());
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { get: () => false }));
  await page.goto('/');
  await expect(button(page, 'Continue With Google')).toBeVisible();
});

test('the first request of the start can be retried', async ({ page, control }) => {
  await control('next', { operation: 'GetOnboardingSteps', answer: 'fail', times: 6 });
  await signIn(page, LISTENER);
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible({ timeout: 40_000 });
  await retry.click();
  await expect(feed(page)).toBeVisible();
});

test('whoever is signed in but can’t be loaded isn’t sent to the landing screen', async ({
  page,
  control,
}) => {
  await control('next', { operation: 'GetAuthenticatedUser', answer: 'fail', times: 2 });
  await signIn(page, LISTENER);
  await button(page, 'Try again').click();
  await expect(feed(page)).toBeVisible();

  // Before the app starts: while it runs, it would write over it.
  await page.addInitScript(() =>
    localStorage.setItem('oblune/MainUserDataStorage/UserDataAtom', '{"user":{}}'),
  );
  await control('next', { operation: 'GetAuthenticatedUser', answer: 'fail', times: 2 });
  await page.reload();
  await button(page, 'Log out').click();
  await expect(button(page, 'Continue With Google')).toBeVisible();
});

for (const [damage, stored] of Object.entries({
  'of another kind': {
    'DeviceStorage/DEV_FLAGS': 'null',
    'DeviceStorage/RecommendedUpdateAtom': '"1.0.0"',
    'MainUserDataStorage/AudioPlayerContext': '5',
    'MainUserDataStorage/UserDataAtom': '{"user":{"id":"1"}}',
    'MainUserDataStorage/deepLinkParamsAtom': '[]',
  },
  'that can’t be read': {
    'DeviceStorage/DEV_FLAGS': '{broken',
    'MainUserDataStorage/UserDataAtom': '{broken',
  },
})) {
  test(`stored values ${damage}, and flags from the future, stop nothing`, async ({ page, control }) => {
    await open(page);
    await control('flags', {
      app_fromTheFuture: { any: 'thing' },
      maintenanceModeEnabled: 'perhaps',
      currency: '5',
      controlledUpdate: '{broken',
    });
    await page.evaluate((values) => {
      for (const [key, value] of Object.entries(values)) localStorage.setItem(`oblune/${key}`, value);
    }, stored);
    await page.reload();
    await expect(feed(page)).toBeVisible();
  });
}

test('a link with a broken parameter opens the app and nothing more', async ({ page, bridge }) => {
  await open(page);
  const broken = 'https://listen.oblune.test/profile?deep_link_sub3=%E0%A4%A&deep_link_sub1=%';
  await page.goto(`/?link=${encodeURIComponent(broken)}`);
  await expect(feed(page)).toBeVisible();
  await bridge('openLink', broken);
  await bridge('openLink', 'https://');

  await bridge('openLink', 'https://app.oblune.test/reset-password?code=1234&email=ravi%2Bnew%40oblune.test');
  await expect(page.getByRole('heading', { name: 'Reset Password' })).toBeVisible();
});

test('each kind of toast shows its text and disappears', async ({ page, control, bridge }) => {
  await open(page);

  await test.step('cards, of which a press beside them removes all', async () => {
    await bridge('showToast', { title: 'First', key: '1' });
    await bridge('showToast', { title: 'Second', key: '2' });
    await expect(page.getByText('First', { exact: true })).toBeVisible();
    await expect(page.getByText('Second', { exact: true })).toBeVisible();
    await page.mouse.click(200, 200);
    await expect(page.getByText('First', { exact: true })).toBeHidden();
    await expect(page.getByText('Second', { exact: true })).toBeHidden();
    await expect(feed(page)).toBeVisible();
  });

  await test.step('a message over the dimmed screen, which a press takes away', async () => {
    await bridge('navigate', 'SettingsAccount');
    await button(page, 'Change Password Coming soon').click();
    const message = page.getByText(/^Stay tuned!/);
    await expect(message).toBeVisible();
    await page.mouse.click(50, 100);
    await expect(message).toBeHidden({ timeout: 1000 });
  });

  await test.step('the system’s own, when the session is over', async () => {
    await bridge('showToast', { title: 'For Ravi alone' });
    await control('next', { operation: '/auth/sign-out', answer: 'delay', milliseconds: 2000 });
    await control('end-sessions');
    await bridge('setForeground', false);
    await bridge('setForeground', true);
    await expect(page.getByText('Your session has expired. Please log in again.')).toBeVisible();
    await expect(button(page, 'Continue With Google')).toBeVisible();
    await expect(page.getByText('For Ravi alone')).toBeHidden();
  });
});
