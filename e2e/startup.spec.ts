import { expect, signIn, test } from './support/test';

const LISTENER = 'ravi@oblune.test';
const tabs = { name: 'Feed' };

test('a signed-in start records its milestones in order, and a reload keeps the user', async ({ page }) => {
  await signIn(page, LISTENER);
  await expect(page.getByRole('tab', tabs)).toBeVisible();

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
  await expect(page.getByRole('tab', tabs)).toBeVisible();
  await expect
    .poll(async () => (await readMarks()).filter((mark) => milestones.includes(mark)))
    .toEqual(milestones);
});

test('maintenance takes the screens away and gives them back', async ({ page, control, bridge }) => {
  await control('flags', { maintenanceModeEnabled: true });
  await signIn(page, LISTENER);
  await expect(page.getByText('We’ll be back')).toBeVisible();

  await control('flags', { maintenanceModeEnabled: false });
  // The running app hears of it by itself; it looks again when the user comes back.
  await expect(async () => {
    await bridge('setForeground', false);
    await bridge('setForeground', true);
    await expect(page.getByRole('tab', tabs)).toBeVisible({ timeout: 1000 });
  }).toPass();
});

test('a recommended update can be closed, a required one cannot', async ({ page, control }) => {
  await control('flags', { controlledUpdate: { minSupported: '0.1.0', minRecommended: '9.0.0' } });
  await signIn(page, LISTENER);
  const banner = page.getByText('Update OBLUNE', { exact: true });
  await expect(banner).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(banner).toBeHidden();
  await page.reload();
  await expect(page.getByRole('tab', tabs)).toBeVisible();
  await expect(banner).toBeHidden();

  await control('flags', { controlledUpdate: { minSupported: '9.0.0', minRecommended: '9.0.0' } });
  await page.reload();
  await expect(page.getByRole('button', { name: 'Update' })).toBeVisible();
  await expect(page.getByRole('tab', tabs)).toBeHidden();
});

test('without a connection the app starts with the user it knows', async ({ page }) => {
  await signIn(page, LISTENER);
  await expect(page.getByRole('tab', tabs)).toBeVisible();

  await page.route(/\/(api|services)\//, (route) => route.abort());
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { get: () => false }));
  await page.reload();
  await expect(page.getByRole('tab', tabs)).toBeVisible();
});

test('the first answer that the start needs can be asked for again', async ({ page, control }) => {
  await control('next', { operation: 'GetOnboardingSteps', answer: 'fail', times: 12 });
  await signIn(page, LISTENER);
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible({ timeout: 40_000 });
  await retry.click();
  await expect(page.getByRole('tab', tabs)).toBeVisible();
});

test('damaged stored values and an unreadable configuration lose nothing else', async ({ page, control }) => {
  await signIn(page, LISTENER);
  await expect(page.getByRole('tab', tabs)).toBeVisible();
  await control('flags', { controlledUpdate: '{broken' });
  await page.evaluate(() => {
    localStorage.setItem('oblune/DeviceStorage/DEV_FLAGS', '{broken');
    localStorage.setItem('oblune/MainUserDataStorage/UserDataAtom', '{broken');
  });
  await page.reload();
  await expect(page.getByRole('tab', tabs)).toBeVisible();
});
