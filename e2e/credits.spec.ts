import type { Page } from '@playwright/test';

import { expect, signIn, test } from './support/test';

const RAVI = 'ravi@oblune.test';
const INES = 'ines@oblune.test';

const tabs = (page: Page) => expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible({ timeout: 20_000 });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const says = (page: Page, text: string | RegExp) => expect(page.getByText(text).last()).toBeVisible();

test('daily rewards open by themselves, once a day, and a claim raises the balance', async ({
  page,
  bridge,
  control,
}) => {
  await control('flags', { app_dailyRewardsEnabled: true });
  await signIn(page, RAVI);
  await tabs(page);
  await says(page, 'Come back every day to get your daily reward!');

  await button(page, 'Tap to claim').click();
  await expect(button(page, 'Tap to claim')).toBeHidden();
  await expect(button(page, '250 credits')).toBeVisible();

  await page.reload();
  await tabs(page);
  await bridge('navigate', 'EarnCredits', { source: 'userMenu' });
  await says(page, 'Wait');
  await expect(button(page, 'Tap to claim')).toBeHidden();
  await bridge('navigate', 'DailyRewards');
  await expect(button(page, 'Tap to claim')).toBeDisabled();
});

test('an ad that comes late and is watched to the end pays once, wherever else the page is open; one that was closed early doesn’t', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, RAVI);
  await tabs(page);
  await control('next', { operation: '/services/ads', answer: 'fail' });
  await bridge('navigate', 'EarnCredits', { source: 'userMenu' });
  await expect(button(page, /Watch$/)).toBeDisabled();
  await button(page, /Watch a short ad/).click();
  await button(page, 'SKIP').click();
  await says(page, '2/5 watched');

  await page.getByRole('tab', { name: /Chats/ }).click();
  await bridge('navigate', 'EarnCredits', { source: 'userMenu' });
  await button(page, /Watch a short ad/).click();
  await expect(page.getByText('REWARD EARNED')).toBeVisible({ timeout: 15_000 });
  await button(page, 'CLOSE').click();
  await says(page, '3/5 watched');
  await says(page, '245');
});

test('a Blast that isn’t allowed comes back, and one whose answer got lost is paid once, also after a restart', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, RAVI);
  await tabs(page);
  await bridge('navigate', 'Blast', { trigger: 'chatScreenMessages' });
  const field = page.getByRole('textbox', { name: 'Send a message...' });
  await button(page, /SEND BLAST/).click();
  await expect(page.getByPlaceholder('Please enter a message for your Blast')).toBeFocused();

  await field.fill('Who wants my kazoo?');
  await button(page, /SEND BLAST/).click();
  await says(page, 'Blast failed');
  await button(page, 'CLOSE').click();
  await expect(field).toHaveValue('Who wants my kazoo?');

  await field.fill('Low Tides on Friday. Who’s in?');
  for (const answer of ['lose', 'fail']) {
    await control('next', { operation: 'ActivateProductBlast', answer });
    await button(page, /SEND BLAST/).click();
    await says(page, 'Something went wrong, please try again');
    await expect(field).toHaveValue('Low Tides on Friday. Who’s in?');
    await expect(button(page, /SEND BLAST/)).toBeEnabled();
  }
  await page.reload();
  await tabs(page);
  await bridge('navigate', 'Blast', { trigger: 'chatScreenMessages' });
  await expect(field).toHaveValue('Low Tides on Friday. Who’s in?');
  await control('next', { operation: 'ActivateProductBlast', answer: 'delay', milliseconds: 1500 });
  await button(page, /SEND BLAST/).click();
  // It is read until the animation, and nothing of it is left to be paid for again.
  await field.press('End');
  await page.keyboard.type('??');
  await expect(field).toHaveValue('Low Tides on Friday. Who’s in?');
  await expect(page.getByText('Blast sent!').last()).toBeVisible({ timeout: 20_000 });
  await expect(button(page, '190 credits')).toBeVisible();
  await bridge('navigate', 'Blast', { trigger: 'chatScreenMessages' });
  await expect(field).toHaveValue('');
});

test('too few credits lead to the wallet, and a free Vuviv counts down', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, INES);
  await tabs(page);
  await bridge('navigate', 'Vuviv');
  await control('next', { operation: 'ActivateProfileProductVuviv', answer: 'fail' });
  await button(page, 'LAUNCH NOW').click();
  await expect(button(page, 'LAUNCH NOW')).toBeEnabled();
  await button(page, 'LAUNCH NOW').click();
  await says(page, 'Keep on adding!');
  await expect(page.getByRole('textbox', { name: 'left' })).toHaveValue(/^09:\d\d$/);
});

test('whoever won a Blast is verified before it can be used up', async ({ page, control }) => {
  const NOOR = 1010;
  const DAY = 86_400_000;
  const ask = (query: string) => control('as', { handle: 'noor', query });
  const week = await ask(
    `{ getChallenge(profileId: ${NOOR}, challengeCampaignId: DailyRewards) { tasks { reward { type rewardId } } } }`,
  );
  await control('clock', { milliseconds: -5 * DAY });
  for (const { reward } of week.data.getChallenge.tasks.slice(0, 5)) {
    await ask(
      `mutation { reportChallengeAction(input: { actionType: CONFIRM_SIGN_IN, profileId: ${NOOR} }) { success } }`,
    );
    if (reward.type === 'VUVIV')
      await ask(
        `mutation { activateProfileProductVuviv(input: { rewardId: ${reward.rewardId} }) { success } }`,
      );
    await control('clock', { milliseconds: DAY });
  }
  await control('flags', { app_dailyRewardsEnabled: true });

  await signIn(page, 'noor@oblune.test');
  await says(page, 'Come back every day to get your daily reward!');
  await button(page, 'Tap to claim').click();
  await expect(button(page, 'Get Started')).toBeVisible();
  await expect(button(page, 'SEND BLAST')).toBeHidden();
});

test('a Blast from a person’s card ends in sight and is made once, also when its panel was closed', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, INES);
  await tabs(page);
  const panel = { profileId: 1005, trigger: 'meetCardContextFooter' };
  const field = page.getByRole('textbox', { name: 'Send a message...' }).last();
  await bridge('navigate', 'QuickChatMessage', panel);
  await field.fill('Who’s in?');
  // A greeting goes to this person alone.
  await control('next', { operation: 'GetPrivateChatChannelId', answer: 'delay', milliseconds: 3000 });
  await button(page, 'yooo').click();
  await field.press('Enter');
  await expect(field).toBeHidden();

  await bridge('navigate', 'QuickChatMessage', panel);
  await field.fill('Who’s in?');
  await control('next', { operation: 'ActivateProductBlast', answer: 'lose', milliseconds: 1500 });
  await field.press('Enter');
  await says(page, 'Sending...');
  await bridge('pressBack');
  await says(page, /^Something went wrong/);

  // A text is stored once the keys rest.
  await page.waitForTimeout(500);
  await bridge('navigate', 'QuickChatMessage', panel);
  await expect(field).toHaveValue('Who’s in?');
  await control('next', { operation: 'ActivateProductBlast', answer: 'delay', milliseconds: 1500 });
  await field.press('Enter');
  await says(page, 'Sending...');
  await bridge('pressBack');
  await says(page, 'Blast sent!');
  await expect(button(page, '153 credits')).toBeVisible();
});
