import { expect, signIn, test } from './support/test';

const shot = (page: any, name: string) => page.screenshot({ path: `/tmp/pics/${name}.png` });

test('maintenance', async ({ page, control, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await control('flags', { maintenanceModeEnabled: true });
  await page.waitForTimeout(500);
  await bridge('setForeground', false);
  await bridge('setForeground', true);
  await page.waitForTimeout(1000);
  await shot(page, 'maintenance');
  await control('flags', { maintenanceModeEnabled: false, controlledUpdate: { minSupported: '0.1.0', minRecommended: '9.0.0' } });
  await page.waitForTimeout(500);
  await bridge('setForeground', false);
  await bridge('setForeground', true);
  await page.waitForTimeout(1500);
  await shot(page, 'recommended');
  await bridge('navigate', 'Settings');
  await page.waitForTimeout(1000);
  await shot(page, 'recommended-settings');
  await control('flags', { controlledUpdate: { minSupported: '9.0.0', minRecommended: '9.0.0' } });
  await page.waitForTimeout(500);
  await bridge('setForeground', false);
  await bridge('setForeground', true);
  await page.waitForTimeout(1500);
  await shot(page, 'forced');
  await page.reload();
  await page.waitForTimeout(100);
  await shot(page, 'start-100');
  await page.waitForTimeout(300);
  await shot(page, 'start-400');
});

test('signout', async ({ page, control, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await bridge('navigate', 'Settings');
  await page.waitForTimeout(800);
  await control('next', { operation: '/auth/sign-out', answer: 'delay', milliseconds: 2000 });
  await page.getByRole('button', { name: /sign out/i }).click();
  await page.waitForTimeout(300);
  await shot(page, 'signout-300');
  await page.waitForTimeout(1200);
  await shot(page, 'signout-1500');
  await page.waitForTimeout(2000);
  await shot(page, 'signout-done');
});

test('retry', async ({ page, control }) => {
  await control('next', { operation: 'GetOnboardingSteps', answer: 'fail', times: 12 });
  await signIn(page, 'ravi@oblune.test');
  await page.waitForTimeout(1500);
  await shot(page, 'onboarding-loading');
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible({ timeout: 40_000 });
  await shot(page, 'onboarding-failed');
  await control('next', { operation: 'GetOnboardingSteps', answer: 'fail', times: 3 });
  await retry.click();
  await page.waitForTimeout(500);
  await shot(page, 'onboarding-retrying');
});
