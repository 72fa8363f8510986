import type { Page } from '@playwright/test';

import { expect, signIn, test, type Bridge } from './support/test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const isReady = (page: Page) => expect(page.getByRole('tablist').first()).toBeVisible({ timeout: 20_000 });

/** As long as anything that goes again by itself would take. */
const PATIENCE_MS = 2500;

async function writePost(page: Page, bridge: Bridge) {
  await bridge('navigate', 'AddMusicFeedPostSheet', { screen: 'SelectMainType' });
  await button(page, /^Post:/).click();
  await page.getByText('Select Artist').click();
  await page.getByRole('link', { name: 'Mira Sol' }).click();
  await expect(page.getByPlaceholder('Search')).toBeHidden();
  await page.getByLabel('Write something...').fill('Said once');
  await button(page, /^Post$/).click();
}

async function writeBlast(page: Page, bridge: Bridge) {
  await bridge('navigate', 'Blast', { trigger: 'chatScreenMessages' });
  await page.getByRole('textbox', { name: 'Send a message...' }).fill('Who’s in?');
  await button(page, /SEND BLAST/).click();
}

/** How each is asked for, and what the person reads when no answer comes. */
const CHANGES: [name: string, operation: string, ask: typeof writePost, told: string | RegExp][] = [
  ['post', 'CreateFeedPost', writePost, 'Not posted'],
  [
    'comment',
    'CreateFeedPostReply',
    async (page, bridge) => {
      await bridge('navigate', 'AddMusicFeedPostReply', { type: 'replyToPost', feedPostId: 183 });
      await page.getByLabel(/^Reply to/).fill('Me too');
      await button(page, /^Post$/).click();
    },
    /went wrong/,
  ],
  [
    'first message',
    'SendDirectMessageRequest',
    async (page, bridge) => {
      await bridge('navigate', 'NewMessage', { profileId: 1011, name: 'Mateo' });
      await page.getByPlaceholder('Say something...').fill('Hello from afar');
      await button(page, /^Send$/).click();
    },
    /went wrong/,
  ],
  ['Blast', 'ActivateProductBlast', writeBlast, /went wrong/],
  [
    'watched ad',
    'AdWatched',
    async (page, bridge) => {
      await bridge('navigate', 'EarnCredits', { source: 'userMenu' });
      await button(page, /Watch a short ad/).click();
      await expect(page.getByText('REWARD EARNED')).toBeVisible({ timeout: 15_000 });
      await button(page, 'CLOSE').click();
    },
    '3/5 watched',
  ],
];

test.describe('where the backend doesn’t know a change that comes again', () => {
  let sent: string[];
  test.beforeEach(async ({ page, control }) => {
    sent = [];
    page.on('request', (request) => {
      const [, name] = request.postData()?.match(/\bmutation (\w+)/) ?? [];
      if (name) sent.push(name);
    });
    await page.addInitScript(() => Object.assign(globalThis, { walkSettings: { repeatsChanges: false } }));
    await control('request-keys', { areIgnored: true });
    await signIn(page, 'ravi@oblune.test');
    await isReady(page);
  });

  for (const [name, operation, ask, told] of CHANGES) {
    test(`a ${name} whose answer was lost is made once, also after a restart`, async ({
      page,
      bridge,
      control,
    }) => {
      await control('next', { operation, answer: 'lose' });
      await ask(page, bridge);
      await expect(page.getByText(told).last()).toBeVisible();
      await page.waitForTimeout(PATIENCE_MS);
      await page.reload();
      await isReady(page);
      await page.waitForTimeout(PATIENCE_MS);
      expect(sent.filter((one) => one === operation)).toHaveLength(1);
    });
  }

  test('a post is made once when the app is closed before its answer, and waits for a press', async ({
    page,
    bridge,
    control,
  }) => {
    await control('next', { operation: 'CreateFeedPost', answer: 'delay', milliseconds: 2000 });
    await writePost(page, bridge);
    await expect.poll(() => sent).toContain('CreateFeedPost');
    await page.reload();
    await expect(page.getByText('Not posted')).toBeVisible();
    await page.waitForTimeout(PATIENCE_MS);
    expect(sent.filter((one) => one === 'CreateFeedPost')).toHaveLength(1);
  });

  test('whoever sends a Blast again after a lost answer is asked first', async ({
    page,
    bridge,
    control,
  }) => {
    await control('next', { operation: 'ActivateProductBlast', answer: 'lose' });
    await writeBlast(page, bridge);
    await expect(page.getByText(/went wrong/).last()).toBeVisible();
    await page.reload();
    await isReady(page);
    await bridge('navigate', 'Blast', { trigger: 'chatScreenMessages' });
    for (const answer of ['Cancel', 'Send again']) {
      await button(page, /SEND BLAST/).click();
      await expect(page.getByText('Send it again?')).toBeVisible();
      await page.getByRole('button', { name: answer }).click();
    }
    await expect(page.getByText('Blast sent!').last()).toBeVisible({ timeout: 20_000 });
    expect(sent.filter((one) => one === 'ActivateProductBlast')).toHaveLength(2);
  });
});
