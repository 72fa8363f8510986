import type { Page } from '@playwright/test';

import { expect, signIn, test } from './support/test';
import { restingPlace } from './support/touch';

const RAVI = 'ravi@oblune.test';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/** The person on screen; the cards behind are out of reach. */
const person = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('skips, goes back, and makes a friend of somebody who has asked', async ({ page }) => {
  await signIn(page, RAVI);
  await openTab(page, 'Home');
  await expect(person(page, 'Freya Holm')).toBeVisible();
  await button(page, 'Skip').click();
  await expect(person(page, 'Lou Marchand')).toBeVisible();
  await button(page, 'Rewind').click();
  await expect(person(page, 'Freya Holm')).toBeVisible();

  for (const next of ['Lou Marchand', 'Celeste Aubry']) {
    // The second tap of a double tap skips nobody.
    await page.waitForTimeout(300);
    await button(page, 'Skip').click();
    await expect(person(page, next)).toBeVisible();
    await expect(button(page, 'Skip')).toBeFocused();
  }
  await page.getByRole('slider', { name: 'Celeste Aubry' }).press('ArrowRight');
  await expect(page.getByText('Send a message...')).toBeVisible();
  await button(page, 'Add Friend').click();
  await expect(page.getByText('Celeste Aubry added you too!')).toBeVisible();
  await button(page, 'Close').click();
  await expect(person(page, 'Noor Haddad')).toBeVisible();
});

test('a message from a card asks for a friendship as well', async ({ page }) => {
  await signIn(page, RAVI);
  await openTab(page, 'Home');
  const greet = async (name: string) => {
    await page.getByRole('slider', { name }).press('ArrowRight');
    await button(page, 'Send a message...').click();
    await button(page, 'heyy').click();
    await expect(page.getByText('Direct Message Sent')).toBeVisible();
  };
  await greet('Freya Holm');
  await expect(person(page, 'Lou Marchand')).toBeVisible();

  await button(page, 'Skip').click();
  await greet('Celeste Aubry');
  await expect(page.getByText('Celeste Aubry added you too!')).toBeVisible();
});

test('a changed profile brings nobody else onto the screen, and a restart loses nobody', async ({
  page,
  bridge,
}) => {
  await signIn(page, RAVI);
  await openTab(page, 'Home');
  await button(page, 'Skip').click();
  await expect(person(page, 'Lou Marchand')).toBeVisible();

  await bridge('navigate', 'EditProfile');
  await page.getByLabel('Display Name').fill('Ravi M.');
  const dealt = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('query GetTypedRecommendation(')),
  );
  await button(page, 'Save changes').click();
  await dealt;
  await expect(person(page, 'Lou Marchand')).toBeVisible();
  await expect(button(page, 'Rewind')).toBeVisible();

  await button(page, 'Filter').click();
  const dealtAgain = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('query GetTypedRecommendation(')),
  );
  await button(page, 'Apply').click();
  await dealtAgain;
  await expect(person(page, 'Lou Marchand')).toBeVisible();
  await expect(button(page, 'Rewind')).toBeVisible();

  // What follows at once counts as the same reading.
  await page.waitForTimeout(1100);
  await page.reload();
  await openTab(page, 'Home');
  await expect(person(page, 'Lou Marchand')).toBeVisible();
  await button(page, 'Skip').click();
  await expect(person(page, 'Celeste Aubry')).toBeVisible();
});

test('keeps the filters, says when nobody is left, and finds who comes later', async ({ page, control }) => {
  await signIn(page, RAVI);
  await openTab(page, 'Home');
  await expect(button(page, 'Skip')).toBeVisible();
  await control('next', { operation: 'InviteFriendsPage', answer: 'fail', times: 2 });
  await button(page, 'Filter').click();
  await button(page, 'Try again').click();
  await expect(button(page, '📍 Near You')).toBeVisible();
  await button(page, 'Non-binary').click();
  for (let step = 0; step < 12; step++)
    await page.getByRole('slider', { name: 'Highest age' }).press('ArrowLeft');
  await expect(page.getByText('Between 18 and 23')).toBeVisible();
  await button(page, 'Apply').click();
  await expect(person(page, 'Wren Tully')).toBeVisible();

  await page.reload();
  await openTab(page, 'Home');
  await expect(person(page, 'Wren Tully')).toBeVisible();

  // Whoever is skipped before the answer has arrived is still in it.
  const answers: (() => Promise<void>)[] = [];
  await page.route('**/api/graphql', async (route) => {
    if (!route.request().postData()?.includes('query GetTypedRecommendation(')) return route.fallback();
    const response = await route.fetch();
    answers.push(() => route.fulfill({ response }));
  });
  // The first answer says that nobody follows, the second one deals anew.
  for (const answer of [1, 2]) {
    await button(page, 'Filter').click();
    await button(page, 'Apply').click();
    await expect.poll(() => answers.length).toBe(answer);
    if (answer === 1) await answers[0]!();
  }
  await button(page, 'Skip').click();
  await answers[1]!();
  await expect.poll(() => answers.length).toBe(3);
  await answers[2]!();
  await expect(page.getByText('Try adjusting your filters to see more people')).toBeVisible();
  await page.unrouteAll();

  const change = 'mutation { updateProfile(input: { profileId: 1047, gender: NON_BINARY }) { success } }';
  await control('as', { handle: 'mei', query: change });
  await page.clock.install();
  await page.clock.fastForward('06:00');
  await openTab(page, 'Activity');
  await openTab(page, 'Home');
  await expect(person(page, 'Mei Castellan')).toBeVisible();
});

test('requests are accepted and dismissed, and come back when that fails', async ({ page, control }) => {
  await signIn(page, RAVI);
  await openTab(page, 'Activity');
  await control('next', { operation: 'GetPublicProfile', answer: 'delay', milliseconds: 1500 });
  await button(page, 'Friend Ines Aguiar').click();
  await expect(button(page, 'Loading'), 'nobody is taken for a stranger').toBeVisible();
  await expect(button(page, 'Unfriend')).toBeVisible();
  await button(page, 'Cancel').click();
  await page.getByRole('tab', { name: /^Friends/ }).click();
  const { x, y } = await restingPlace(button(page, 'Accept Felix Noll'));
  await button(page, 'Accept Felix Noll').click();
  await button(page, 'Accept Felix Noll').waitFor({ state: 'detached' });
  // The second tap of a double tap falls on the next row.
  await page.mouse.click(x + 9, y + 9);
  await expect(button(page, 'Felix Noll')).toBeVisible();
  await expect(button(page, 'Accept Celeste Aubry')).toBeVisible();

  await control('next', { operation: 'IgnoreFriend', answer: 'fail' });
  await button(page, 'Dismiss Wren Tully').click();
  await expect(page.getByText('Something went wrong, please try again')).toBeVisible();
  await button(page, 'Dismiss Wren Tully').click();
  await expect(button(page, 'Dismiss Wren Tully')).toBeHidden();
});

test('finds one word among rooms, artists, music and people', async ({ page }) => {
  await signIn(page, RAVI);
  await openTab(page, 'Home');
  await button(page, 'Search').click();
  await page.getByPlaceholder('Search for Chatrooms to join').fill('low');
  const rows = page.getByRole('link');
  await expect(rows.filter({ hasText: 'Chatroom' })).toHaveText(/Low Tides/);
  await button(page, 'Artists').click();
  await expect(page.getByText('=lowtides')).toBeVisible();
  await button(page, 'Music').click();
  await expect(page.getByText('Tide Tables')).toBeVisible();
  await button(page, 'People').click();
  await expect(page.getByText('Beth Marlow')).toBeVisible();

  // What was typed before the field was emptied is not searched for any more.
  await page.getByPlaceholder('Search for a User').fill('marlowe');
  await button(page, 'Clear text').click();
  await page.waitForTimeout(600);
  await expect(page.getByText(/No results found/)).toBeHidden();
});
