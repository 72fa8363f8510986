import type { Page } from '@playwright/test';

import { expect, signIn, test } from './support/test';

const INES = 1002;
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const message = (page: Page, name: string | RegExp) => page.getByRole('article', { name });

async function openConversation(page: Page) {
  await page.getByRole('tab', { name: /^Chats/ }).click();
  await button(page, /^Ines Aguiar/).click();
}

test.beforeEach(async ({ page, control }) => {
  await control('chat-habits', { isAnswering: false });
  await page.addInitScript(() =>
    localStorage.setItem(
      'oblune/DeviceStorage/hasAcknowledgedMessagingRulesLastTime',
      JSON.stringify(new Date().toISOString()),
    ),
  );
  await signIn(page, 'ravi@oblune.test');
});

test('a message that wasn’t sent is deleted for good', async ({ page, control }) => {
  await openConversation(page);
  await control('next', { operation: 'PUT /chat/channels/:cid/messages/:message', answer: 'refuse' });
  await page.getByPlaceholder('Say something...').fill('On second thoughts');
  await button(page, 'Send').click();
  await message(page, /On second thoughts, Not sent$/).click();
  await button(page, 'Delete').click();
  await expect(message(page, /On second thoughts/)).toBeHidden();
  await page.reload();
  await openConversation(page);
  await expect(message(page, /Doors at eight/)).toBeVisible();
  await expect(message(page, /On second thoughts/)).toBeHidden();
});

test('a very long message leaves the others in sight, and opens whole', async ({ page, control }) => {
  await openConversation(page);
  const text = Array.from({ length: 3000 }, (_, line) => `verse ${line + 1}`).join('\n');
  await control('chat-message', { cid: `messaging:private-channel-1001-${INES}`, from: INES, text });
  await button(page, 'See more').click();
  const whole = page.getByRole('dialog', { name: 'Message' });
  await expect(whole.getByText('verse 3000')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(whole).toBeHidden();
  await expect(message(page, /Doors at eight/)).toBeInViewport();
});
