import type { Page } from '@playwright/test';

import { expect, signIn, test, type Bridge } from './support/test';

interface Call {
  /** The GraphQL operation, or the path of another call. */
  name: string;
  isRefused: boolean;
}

/** The calls of the backend from now on, in the order of their answers. */
function recordCalls(page: Page) {
  const calls: Call[] = [];
  page.on('response', async (response) => {
    const { pathname } = new URL(response.url());
    if (!pathname.startsWith('/api/')) return;
    const name = /(?:query|mutation) (\w+)/.exec(response.request().postData() ?? '')?.[1] ?? pathname;
    const text = await response.text().catch(() => '');
    calls.push({ name, isRefused: response.status() === 401 || text.includes('UNAUTHENTICATED') });
  });
  return calls;
}

const countOf = (calls: Call[], name: string) => calls.filter((call) => call.name === name).length;

/** The counts of the tab bar are read again, and a screen asks for its own data meanwhile. */
async function askForSeveralThings(bridge: Bridge) {
  await bridge('setForeground', false);
  await Promise.all([bridge('setForeground', true), bridge('navigate', 'SettingsNotifications')]);
}

test.beforeEach(async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await bridge('navigate', 'Settings');
});

test('requests with an expired token share one refresh, and all of them succeed', async ({
  page,
  bridge,
  control,
}) => {
  const calls = recordCalls(page);
  await control('next', { operation: '/auth/refresh-token', answer: 'delay', milliseconds: 1500 });
  await control('expire-tokens');
  await askForSeveralThings(bridge);

  await expect(page.getByRole('switch', { name: 'New DMs', exact: true })).toBeEnabled();
  const namesOf = (isRefused: boolean) =>
    calls.filter((call) => call.isRefused === isRefused).map(({ name }) => name);
  const refused = namesOf(true);
  expect(refused.length).toBeGreaterThanOrEqual(3);
  await expect.poll(() => namesOf(false)).toEqual(expect.arrayContaining(refused));
  expect(countOf(calls, '/api/auth/refresh-token')).toBe(1);
});

test('a session that can’t be refreshed ends once, however many requests are pending', async ({
  page,
  bridge,
  control,
}) => {
  const calls = recordCalls(page);
  await control('next', { operation: '/auth/refresh-token', answer: 'delay', milliseconds: 1500 });
  await control('end-sessions');
  await askForSeveralThings(bridge);

  await expect(page.getByText('Your session has expired. Please log in again.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continue With Google' })).toBeVisible();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('refreshToken');
  expect(countOf(calls, '/api/auth/refresh-token')).toBe(1);
  await expect.poll(() => countOf(calls, '/api/auth/sign-out')).toBe(1);
});

test('a question that is open when the session ends goes with it', async ({ page, bridge, control }) => {
  await bridge('navigate', 'Profile', { profileId: 1032, isArtist: true });
  await page.getByRole('button', { name: 'Following' }).last().click();
  const question = page.getByRole('button', { name: 'Unfollow' });
  await expect(question).toBeVisible();
  await control('end-sessions');
  await bridge('setForeground', false);
  await bridge('setForeground', true);

  await expect(page.getByRole('button', { name: 'Continue With Google' })).toBeVisible();
  await expect(question).toBeHidden();
});
