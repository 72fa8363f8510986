import { decodeQR } from 'qr/decode.js';
import sharp from 'sharp';

import { development } from '../settings/development';
import { expect, signIn, test } from './support/test';

const PROFILE = {
  contentVariant: 'profile',
  sourceScreen: 'public-profile',
  deeplinkGenerationData: { publicProfileId: 1005 },
  deeplinkShareData: { shareTitle: 'Theo' },
};
const INVITATION = {
  context: 'ProfileViewers',
  header: { variant: 'default', icon: '👀', title: 'See who viewed you', subtitle: 'Invite friends' },
};

test.beforeEach(async ({ page }) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tablist').first()).toBeVisible();
});

test('a profile is shared into two chats, and a refusal keeps the message', async ({
  page,
  bridge,
  control,
}) => {
  await bridge('navigate', 'Share', PROFILE);
  await page.getByRole('checkbox').nth(0).click();
  const message = page.getByLabel('Write a message...');
  await message.fill('You two should meet');
  await page.getByRole('checkbox').nth(0).click();
  await expect(message).toBeHidden();
  await page.getByRole('checkbox').nth(0).click();
  await page.getByRole('checkbox').nth(1).click();

  await control('next', { operation: 'ChatChannelShareProfile', answer: 'refuse' });
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByText('Failed to share profile')).toBeVisible();
  await expect(message).toHaveValue('You two should meet');
  await control('next', { operation: 'ChatChannelShareProfile', answer: 'delay', milliseconds: 1500 });
  await page.getByRole('button', { name: 'Send' }).click();
  await page.getByRole('checkbox').nth(2).click();
  await expect(page.getByText('Message sent')).toBeVisible();
  const chosen = page.getByRole('checkbox', { checked: true });
  await expect(chosen, 'the one that was chosen meanwhile').toHaveCount(1);
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(message).toBeHidden();
});

for (const option of ['Copy Link', 'More'])
  test(`whoever has written to a chat by the time “${option}” has its link keeps the text`, async ({
    page,
    bridge,
    control,
  }) => {
    await control('next', { operation: 'GetAttributionLink', answer: 'delay', milliseconds: 2500 });
    await bridge('navigate', 'Share', PROFILE);
    const made = page.waitForResponse((answer) =>
      Boolean(answer.request().postData()?.includes('GetAttributionLink')),
    );
    await page.getByRole('button', { name: option, exact: true }).click();
    const chat = page.getByRole('checkbox').first();
    await chat.click();
    const message = page.getByLabel('Write a message...');
    await message.fill('You two should meet');
    await chat.click();
    await made;
    // Something would open or close by now.
    await page.waitForTimeout(500);
    await chat.click();
    await expect(message).toHaveValue('You two should meet');
  });

for (const place of ['page', 'frame that may not use the clipboard'])
  test(`a copied link can be pasted, also from a ${place}`, async ({ page, bridge }) => {
    if (place !== 'page')
      await page.evaluate(() => {
        navigator.clipboard.write = () => Promise.reject(new DOMException('Blocked', 'NotAllowedError'));
      });
    await bridge('navigate', 'Share', PROFILE);
    await page.getByRole('button', { name: 'Copy Link', exact: true }).click();
    await expect(page.getByText('Link copied to clipboard')).toBeVisible();
    await bridge('navigate', 'Share', PROFILE);
    const field = page.getByPlaceholder('Search').last();
    await field.press('ControlOrMeta+v');
    await expect(field).toHaveValue(/^https:/);
  });

test('nothing is shared with somebody who can’t be written to any more', async ({
  page,
  bridge,
  control,
}) => {
  await bridge('navigate', 'Share', PROFILE);
  await page.getByPlaceholder('Search').last().fill('theo');
  await expect(page.getByRole('checkbox')).toHaveCount(1);
  const block = 'mutation { blockProfile(input: { profileId: 1005, blockedProfileId: 1001 }) { success } }';
  await control('as', { handle: 'theo.b', query: block });
  await expect(page.getByText('No chats found')).toBeVisible();
});

test('a share that ends after the sign-out shows nothing to the next person', async ({
  page,
  bridge,
  control,
}) => {
  await bridge('navigate', 'Share', PROFILE);
  await page.getByRole('checkbox').first().click();
  await control('next', { operation: 'ChatChannelShareProfile', answer: 'delay', milliseconds: 3000 });
  const answered = page.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('ChatChannelShareProfile')),
  );
  await page.getByRole('button', { name: 'Send' }).click();
  await bridge('pressBack');
  await bridge('navigate', 'Settings');
  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByText('Continue With Email')).toBeVisible();
  await answered;
  await page.waitForTimeout(500);
  await expect(page.getByText('Shared successfully')).toBeHidden();
});

test('the invitation can be scanned from the screen, and the sheet closes when enough friends have joined', async ({
  page,
  bridge,
  control,
}) => {
  await bridge('navigate', 'InviteFriendsSheet', INVITATION);
  await expect(page.getByText('2/3')).toBeVisible();
  await page.getByRole('button', { name: 'Scan QR code' }).click();

  const code = page.getByRole('img', { name: 'Scan QR code' });
  await expect(code).toBeVisible();
  const picture = sharp(await code.screenshot()).extend({
    top: 40,
    bottom: 40,
    left: 40,
    right: 40,
    background: '#fff',
  });
  const { data, info } = await picture.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  expect(decodeQR({ width: info.width, height: info.height, data })).toMatch(/^https?:\/\//);

  await control('friend-joins', { handle: 'ravi.wav' });
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('Invite Now')).toBeHidden();
});

test('without the service that makes links, chats are still there to share into', async ({
  page,
  bridge,
  baseURL,
}) => {
  const constants = {
    ...development.constants,
    OBLUNE_API_HOST: `${baseURL}/api`,
    APPS_FLYER_DEV_KEY: '',
  };
  await page.addInitScript((walkSettings) => Object.assign(globalThis, { walkSettings }), { constants });
  await page.reload();
  await expect(page.getByRole('tablist').first()).toBeVisible();
  const told = page.getByText('Sharing by link isn’t available');

  await bridge('navigate', 'Share', PROFILE);
  await expect(told).toBeVisible();
  await expect(page.getByRole('button', { name: 'Copy Link' })).toBeHidden();
  await page.getByRole('checkbox').first().click();
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByText('Shared successfully')).toBeVisible();
});

test('a collected release becomes a picture that is saved', async ({ page, bridge }) => {
  await bridge('setPermission', 'photos', 'granted');
  await bridge('navigate', 'ShareItemModal', { itemReleaseId: 52001 });
  await page.getByRole('button', { name: 'Share your support' }).click();
  await page.getByRole('button', { name: 'Download' }).click();
  await expect.poll(() => bridge('savedPictures')).toHaveLength(1);
});
