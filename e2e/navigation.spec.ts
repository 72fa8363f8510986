import type { Page } from '@playwright/test';

import { allowNotifications, expect, signIn, test } from './support/test';

const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });
const isOpen = (page: Page, name: string) => expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
const heart = (page: Page) => page.getByRole('button', { name: 'Notifications' });
const centre = (page: Page) => page.getByRole('heading', { name: 'Notifications' });

const VISITORS = {
  by: 'ines',
  text: '{name} looked at your profile',
  type: 'PROFILE_FOLLOW',
  screen: 'Profile_Viewers',
};

test('each tab keeps its own stack, and back closes what is on top first', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await heart(page).click();
  await expect(centre(page)).toBeVisible();

  await tab(page, 'Home').click();
  await isOpen(page, 'Home');
  await expect(centre(page)).toBeHidden();
  await heart(page).click();
  await expect(centre(page)).toBeVisible();

  await bridge('pressBack');
  await expect(centre(page)).toBeHidden();
  await isOpen(page, 'Home');
  await bridge('pressBack');
  await isOpen(page, 'Feed');
  await expect(centre(page)).toBeVisible();

  await tab(page, 'Feed').click();
  await expect(centre(page)).toBeHidden();
});

test('the Tab key gets to the tab bar before the endless feed', async ({ page }) => {
  await signIn(page, 'ravi@oblune.test');
  await isOpen(page, 'Feed');
  await page.keyboard.press('Tab');
  await expect(tab(page, 'Feed')).toBeFocused();
});

test('the Tab key leaves the page beside the open one where it is', async ({ page }) => {
  await signIn(page, 'noor@oblune.test');
  await tab(page, 'Activity').click();
  await tab(page, 'Friends').last().click();
  const friend = page.getByText('Elif Demir').last();
  await expect(friend).toBeInViewport({ ratio: 1 });
  await tab(page, 'Viewers').click();
  await expect(friend).not.toBeInViewport();
  for (let key = 0; key < 6; key++) await page.keyboard.press('Tab');
  await expect(page.getByText('No viewers yet')).toBeInViewport({ ratio: 1 });
});

test('the browser’s back button closes what is open, and only then leaves', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await isOpen(page, 'Feed');
  await bridge('navigate', 'Settings');
  await page.getByRole('button', { name: 'About' }).click();
  await expect(page.getByRole('heading', { name: 'About' })).toBeVisible();

  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible();
  await page.goBack();
  await isOpen(page, 'Feed');
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('a push, its banner and a row of the notification centre lead to the same screen', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await allowNotifications(page, bridge);

  await test.step('a push that opens the app', async () => {
    await bridge('setForeground', false);
    await control('notify', { to: 'ravi.wav', ...VISITORS });
    await page.getByText('=ines looked at your profile').click();
    await isOpen(page, 'Activity');
  });

  await test.step('a push that starts the app', async () => {
    const message = { data: { screen: 'Profile_Viewers' } };
    await page.goto(`/?push=${encodeURIComponent(JSON.stringify(message))}`);
    await isOpen(page, 'Activity');
  });

  await test.step('one that arrives in the running app', async () => {
    await tab(page, 'Feed').click();
    await control('notify', { to: 'ravi.wav', ...VISITORS });
    await page.getByRole('alert').getByText('=ines looked at your profile').click();
    await isOpen(page, 'Activity');
    await expect(page.getByRole('alert')).toBeHidden();
  });

  await test.step('its row in the centre', async () => {
    await tab(page, 'Feed').click();
    await heart(page).click();
    await page
      .getByRole('link', { name: /=ines looked at your profile Just now/ })
      .first()
      .click();
    await isOpen(page, 'Activity');
  });
});

test('what is new is counted until the person has looked', async ({ page, bridge, control }) => {
  const reopen = async () => {
    await bridge('setForeground', false);
    await bridge('setForeground', true);
  };
  await signIn(page, 'ravi@oblune.test');
  const dot = page.getByTestId('unseen-notification').filter({ visible: true });
  await expect(dot).toBeVisible();
  await heart(page).click();
  await expect(page.getByRole('heading', { name: 'New', exact: true })).toBeVisible();
  await bridge('pressBack');
  await expect(dot).toBeHidden();

  await control('notify', { to: 'ravi.wav', ...VISITORS });
  await reopen();
  await expect(dot).toBeVisible();

  // The centre still stands in the tab while something else is open over it.
  const news = page.getByRole('link', { name: /=ines looked at your profile Just now/ });
  await heart(page).click();
  await expect(news).toHaveCount(1);
  await bridge('navigate', 'Settings');
  await control('notify', { to: 'ravi.wav', ...VISITORS });
  await reopen();
  await bridge('pressBack');
  await expect(news).toHaveCount(2);
  await bridge('pressBack');
  await expect(dot).toBeHidden();

  await control('notify', { to: 'ravi.wav', ...VISITORS });
  await reopen();
  await expect(dot).toBeVisible();
  // On another phone.
  const query = '{ getProfileMessages(profileId: 1001, period: New) { id } }';
  await control('as', { handle: 'ravi.wav', query });
  await reopen();
  await expect(dot).toBeHidden();

  await control('notify', { to: 'ravi.wav', ...VISITORS });
  await reopen();
  await expect(dot).toBeVisible();
  await bridge('setOnline', false);
  await heart(page).click();
  await expect(news.first()).toBeVisible();
  await bridge('pressBack');
  await bridge('setOnline', true);
  await expect(dot).toBeVisible();
});

test('whoever wants to be a friend is counted at once, until the person has looked or accepted', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await allowNotifications(page, bridge);
  await isOpen(page, 'Feed');
  const maureen = (query: string, variables = {}) => control('as', { handle: 'maureen', query, variables });
  const { data } = await maureen('{ user { profiles { id } } }');
  const input = { profileId: data.user.profiles[0].id, friendProfileId: 1001 };
  // The phone's clock is behind.
  await control('clock', { milliseconds: 60_000 });
  await maureen('mutation ($input: AddFriendInput!) { addFriend(input: $input) { __typename } }', { input });

  await expect(tab(page, 'Activity, 1 new')).toBeVisible();
  await page.reload();
  await tab(page, 'Activity, 1 new').click();
  await tab(page, 'Friends 1').click();
  await page.getByRole('button', { name: /^Accept Maureen/ }).click();
  await expect(tab(page, 'Friends 1')).toBeHidden();
  await tab(page, 'Feed').click();
  await expect(tab(page, 'Activity')).toHaveAccessibleName('Activity');
});

test('whoever looks at Activity and leaves the app finds only news at the next start', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await allowNotifications(page, bridge);
  await isOpen(page, 'Feed');
  const ask = (handle: string, profileId: number) => {
    const query = `mutation { addFriend(input: { profileId: ${profileId}, friendProfileId: 1001 }) { __typename } }`;
    return control('as', { handle, query });
  };
  await ask('kenji', 1023);
  await tab(page, 'Activity, 1 new').click();
  await bridge('setForeground', false);
  await bridge('setForeground', true);
  await page.waitForTimeout(500);
  await expect(tab(page, 'Friends 1'), 'this page wasn’t opened yet').toBeVisible({ timeout: 1 });

  await bridge('setForeground', false);
  await ask('oskar', 1017);
  await page.reload();
  await tab(page, 'Activity, 1 new').click();
  await expect(tab(page, 'Friends 1')).toBeVisible();

  await bridge('navigate', 'Profile', { profileId: 1002 });
  await expect(page.getByRole('heading', { name: 'Ines Aguiar' })).toBeVisible();
  await ask('hana', 1016);
  await bridge('setForeground', false);
  await page.reload();
  await expect(tab(page, 'Activity, 1 new'), 'what came behind the profile').toBeVisible();
});

test('a link leaves no one-time code behind, and one without a target opens nothing', async ({
  page,
  bridge,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await isOpen(page, 'Feed');
  await bridge('openLink', 'https://listen.oblune.test/nowhere?deep_link_sub1=ADA');
  await bridge('openLink', 'https://app.oblune.test/reset-password?code=once-only&email=ravi%40oblune.test');

  const read = async () =>
    JSON.stringify(await (await page.request.get('/control/records?service=analytics')).json());
  await expect.poll(read).toContain('/reset-password');
  expect(await read()).not.toContain('once-only');
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).toContain('ADA');
  expect(stored).not.toContain('once-only');
});

test('with reduced motion a screen is in place at once', async ({ page, bridge }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await page.evaluate(() => {
    const places = new Set<number>();
    const look = () => {
      const title = [...document.querySelectorAll('[role=heading]')].find(
        (e) => e.textContent === 'Settings',
      );
      if (title) places.add(Math.round(title.getBoundingClientRect().x));
      requestAnimationFrame(look);
    };
    look();
    Object.assign(window, { places });
  });
  await bridge('navigate', 'Settings');
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeInViewport();
  await page.waitForTimeout(400);
  // Beside the screen, and in its place.
  expect(await page.evaluate(() => (window as any).places.size)).toBeLessThanOrEqual(2);
});
