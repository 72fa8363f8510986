/*
 * Walks one new account through the app in a browser, from sign-up to a filled profile. The steps
 * share one page and one account and must run in order: the track collected in the second step is
 * hung on the wall, added to the post and looked for in the collection, and the text posted in the
 * fourth is looked for in the fifth. Controls are found by role, accessible name, placeholder or
 * text.
 */
import type { Page } from '@playwright/test';

import { signUp } from './support/signUp';
import { expect, test } from './support/test';

const EMAIL = 'lena@oblune.test';

/**
 * A string has to match the whole name, while a pattern such as /^City/ leaves the rest of it
 * open. Of several visible matches the last in the document wins, so a repeated name doesn't make
 * the click fail.
 */
const button = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .filter({ visible: true })
    .last();
const press = (page: Page, name: string | RegExp) => button(page, name).click();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last();

test('a newcomer collects a track, hangs it on the wall, writes about it, and finds it all on their profile', async ({
  page,
  control,
}) => {
  test.setTimeout(120_000);
  await signUp(page, EMAIL);
  // Has to be done before the reload, so that the page starts afresh after the call.
  await control('onboarding', { email: EMAIL, steps: ['BasicInfo'] });
  await page.reload();

  await test.step('who they are', async () => {
    await press(page, /^City/);
    await press(page, 'Don’t allow');
    await page.getByRole('textbox', { name: 'City' }).last().fill('Berl');
    await page.getByText('Berlin, DE').last().click();
    await press(page, 'Save');
    await press(page, 'Continue');
    await press(page, /^Gender/);
    await press(page, 'Female');
    await press(page, /^Birthday/);
    await page.getByRole('radio', { name: '2000', exact: true }).click();
    await press(page, 'OK');
    // Checks the year alone, so the day and month may be whatever the dialog offers.
    await expect(page.getByRole('button', { name: /^Birthday/ }).last()).toContainText('/2000');
    await press(page, 'Continue');
    await press(page, 'Confirm');
    await page.getByRole('textbox', { name: 'Username' }).fill('lena.m');
    await expect(page.getByText('Username available')).toBeVisible();
    await control('onboarding', { email: EMAIL, steps: [] });
    await press(page, 'Continue');
    await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible({ timeout: 15_000 });
  });

  await test.step('a track is found, played and collected', async () => {
    await press(page, 'Search');
    await press(page, 'Music');
    await page.getByRole('textbox').last().fill('diver');
    await page.getByRole('link', { name: /^Diver/ }).click();
    await press(page, /^Collect Track/);
    await press(page, 'Claim Now');
    await expect(button(page, 'Share your support')).toBeVisible({ timeout: 15_000 });
    await press(page, 'Close');
    // Two layers with a Close button are left in turn. Waiting until this one is gone keeps the
    // next press of Close from landing on it again.
    await expect(button(page, 'Share your support')).toBeHidden();
    await expect(button(page, /^Collect Track/)).toBeHidden();
    await press(page, 'Close');
    await press(page, 'Back');
  });

  await test.step('it hangs on the wall', async () => {
    await press(page, 'Profile');
    await press(page, 'Edit Profile');
    await press(page, 'Edit Grid');
    await press(page, 'Free, place 7');
    // The pattern takes title and artist with or without white space between them. Once placed,
    // the track is named with commas and its place instead.
    await press(page, /^Diver\s*The Fairground/);
    await expect(button(page, 'Diver, The Fairground, place 7')).toBeVisible();
    await press(page, 'Back');
    await press(page, 'Back');
    await press(page, 'Back');
  });

  await test.step('a post tells of it', async () => {
    await press(page, 'New post');
    await press(page, /^Post:/);
    await page.getByPlaceholder('Write something...').fill('The first thing on my wall');
    await press(page, 'Add Track');
    await page.getByRole('textbox').last().fill('diver');
    await page
      .getByRole('link', { name: /^Diver/ })
      .last()
      .click();
    await press(page, 'Select Artist');
    await page.getByPlaceholder('Search', { exact: true }).last().fill('fairground');
    await page
      .getByRole('link', { name: /^The Fairground/ })
      .last()
      .click();
    await press(page, 'Post');
    await expect(page.getByText('The first thing on my wall').last()).toBeVisible();
  });

  await test.step('the profile shows the wall, the post and the collection', async () => {
    await press(page, 'Profile');
    await expect(button(page, 'Play Diver, The Fairground')).toBeVisible();
    await tab(page, 'Posts').click();
    await expect(page.getByText('The first thing on my wall').last()).toBeVisible();
    await tab(page, 'Collection').click();
    // Any year from 2000 to 2099 fits, so the test doesn't depend on the day it runs.
    await expect(button(page, /^Diver\s*20\d\d/)).toBeVisible();
  });
});
