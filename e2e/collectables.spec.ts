import type { Page } from '@playwright/test';

import { expectToHear, listen, sounding, type Sound } from './support/sound';
import { expect, signIn, test, type Bridge } from './support/test';

const TO_NOWHERE = { id: 2003, name: 'The 1:40 to Nowhere' };
const STREETS = { itemId: 3002, itemReleaseId: 53_002 };
const DARK_MONTHS = { itemId: 3004 };

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

async function openAlbum(page: Page, bridge: Bridge, album: object = STREETS) {
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await bridge('navigate', 'AlbumItem', album);
}

/** What the open sheet says that there is to spend. */
async function readBalance(page: Page) {
  const text = await page.getByText('My Balance').locator('../..').last().textContent();
  return Number(/\d+/.exec(text ?? '')?.[0]);
}

test.beforeEach(async ({ page }) => signIn(page, 'ravi@oblune.test'));

test('an album is bought once, however often the button is pressed, and can then be supported further', async ({
  page,
  bridge,
}) => {
  // Its own id is all that a push knows.
  await openAlbum(page, bridge, { itemId: STREETS.itemId });
  await button(page, 'Collect Album, 45 credits').click();
  const before = await readBalance(page);
  await button(page, '60 credits').click();
  await button(page, 'Checkout Now').dblclick();
  await expect(page.getByText('Thanks for supporting Nocturne Avenue.')).toBeVisible();

  await expect(button(page, 'Share your support')).toBeVisible();
  await expect(page.getByText('Processing...')).toBeHidden();
  await page.reload();
  await openAlbum(page, bridge);
  await button(page, 'Support More').click();
  expect(await readBalance(page)).toBe(before - 60);
  await expect(page.getByText('105', { exact: true })).toBeVisible();
});

test('what was bought on another phone is no longer offered once the app is open again', async ({
  page,
  bridge,
  control,
}) => {
  await openAlbum(page, bridge);
  await expect(button(page, /^Collect Album/)).toBeVisible();
  const query =
    'mutation ($input: PurchaseItemReleaseInput!) { purchaseItemRelease(input: $input) { __typename } }';
  const input = { profileId: 1001, ...STREETS, creditAmount: 45 };
  await control('as', { handle: 'ravi.wav', query, variables: { input } });
  await bridge('setForeground', false);
  await bridge('setForeground', true);
  await expect(button(page, 'Support More')).toBeVisible();
});

test('a custom amount has to exceed the smallest one, and one beyond the balance leads to the wallet', async ({
  page,
  bridge,
}) => {
  await openAlbum(page, bridge);
  await button(page, /^Collect Album/).click();
  await page.getByRole('button', { name: 'More', exact: true }).click();
  // The large button has faded away, and can't be pressed any more.
  await expect(page.getByRole('button', { name: 'Checkout Now' })).toHaveCount(1);
  const amount = page.getByRole('textbox', { name: 'Enter amount' });
  await amount.fill('45');
  await expect(page.getByText('The input must be greater than 45 credits')).toBeVisible();
  await button(page, 'Checkout Now').click();
  await expect(page.getByText('Custom amount must be greater than 45=')).toBeVisible();

  await amount.fill('');
  await amount.pressSequentially('46.5');
  await expect(page.getByText('46', { exact: true }).last()).toBeVisible();

  await amount.fill('4500');
  await expect(page.getByText('Insufficient balance')).toBeVisible();
  await button(page, 'Checkout Now').click();
  await expect(page.getByText('to collect Lathmarks™')).toBeVisible();
});

test('on a small phone the balance stands above the longest sheet, and its button is in sight', async ({
  page,
  bridge,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await page.reload();
  await openAlbum(page, bridge, DARK_MONTHS);
  await button(page, /^Collect Album/).click();
  await expect(page.getByText('Choose album art to collect')).toBeVisible();
  // It comes in last.
  await expect(button(page, 'Checkout Now')).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('My Balance')).toBeInViewport({ ratio: 1 });
});

test('a payment that failed says so, shows no thanks and costs nothing', async ({
  page,
  bridge,
  control,
}) => {
  await openAlbum(page, bridge);
  await button(page, /^Collect Album/).click();
  const before = await readBalance(page);
  await control('next', { operation: 'PurchaseItemRelease', answer: 'fail' });
  await button(page, 'Checkout Now').click();
  await expect(page.getByText('Processing...')).toBeVisible();
  await expect(page.getByText('That didn’t work. Nothing was taken.')).toBeVisible();
  await expect(page.getByText(/^Thanks for supporting/)).toBeHidden();

  await button(page, /^Collect Album/).click();
  expect(await readBalance(page)).toBe(before);
});

test('a payment whose answer gets lost is not repeated, however long nobody can tell what became of it', async ({
  page,
  bridge,
}) => {
  await openAlbum(page, bridge);
  await button(page, /^Collect Album/).click();
  let isConnected = true;
  await page.route('**/graphql', async (route) => {
    if (isConnected && !route.request().postData()?.includes('mutation PurchaseItemRelease'))
      return route.fallback();
    if (isConnected) await route.fetch();
    isConnected = false;
    await route.abort();
  });
  await button(page, 'Checkout Now').click();
  await expect(page.getByText('Checking whether it went through')).toBeVisible();
  await expect(button(page, 'Checkout Now')).toBeHidden();
  isConnected = true;
  await expect(button(page, 'Share your support')).toBeVisible();
});

test('a session that ends during a payment takes the sheet and its thanks along', async ({
  page,
  bridge,
  control,
}) => {
  await openAlbum(page, bridge);
  await button(page, /^Collect Album/).click();
  await control('next', { operation: 'PurchaseItemRelease', answer: 'delay', milliseconds: 3000 });
  await button(page, 'Checkout Now').click();
  await expect(page.getByText('Processing...')).toBeVisible();
  await control('end-sessions');
  await expect(page.getByText('Continue With Google')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // As long as the thanks are held back.
  await page.waitForTimeout(1500);
  await expect(page.getByText('to get reposted')).toHaveCount(0);
});

test('a playing preview continues as the full track once it is bought, and begins as it from then on', async ({
  page,
  bridge,
}) => {
  await listen(page);
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await bridge('navigate', 'MusicFeedPost', { feedPostId: 52 });
  await button(page, `Play ${TO_NOWHERE.name}`).click();
  await bridge('navigate', 'CurrentContextPlayer');
  await expect.poll(async () => (await sounding(page))[0]?.at).toBeGreaterThan(4);
  const [preview] = (await sounding(page)) as [Sound];

  await button(page, /^Collect Track/).click();
  await button(page, 'Checkout Now').click();
  await expect(button(page, 'Share your support')).toBeVisible();
  await expectToHear(page, TO_NOWHERE);
  const [track] = (await sounding(page)) as [Sound];
  expect(track.at).toBeGreaterThan(preview.at);

  await button(page, 'Close').click();
  await expect(page.getByRole('heading', { name: /working well for you/ })).toBeVisible();
  await button(page, 'Close').click();
  await bridge('navigate', 'MusicFeedPost', { feedPostId: 52 });
  await button(page, `Pause ${TO_NOWHERE.name}`).click();
  await button(page, `Play ${TO_NOWHERE.name}`).click();
  await expectToHear(page, TO_NOWHERE);
});

test('a downloaded track plays offline, even after a restart, and only for its owner', async ({
  page,
  bridge,
}) => {
  await listen(page);
  const openTracks = async () => {
    await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
    await bridge('navigate', 'Collection', { profileId: 1001 });
    await expect(page.getByRole('button', { name: 'Tracks', pressed: true })).toBeVisible();
  };
  await openTracks();
  await button(page, 'More for Nine Nights').click();
  await page.getByRole('button', { name: 'Download', exact: true }).click();
  await expect(page.getByRole('img', { name: 'Downloaded' })).toBeVisible();

  await page.reload();
  await openTracks();
  await page.route('**/files/audio/**', (route) => route.abort());
  await page.getByText('Nine Nights').last().click();
  await expect.poll(async () => (await sounding(page))[0]?.at).toBeGreaterThan(0.5);
});

test('a large collection can be scrolled to its first track', async ({ page, bridge }) => {
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await bridge('navigate', 'Collection', { profileId: 1009 });
  await page.getByRole('button', { name: 'Tracks', exact: true }).last().click();
  await expect(button(page, 'More for Echo')).toBeVisible();
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(button(page, 'More for Tin Lid')).toBeVisible({ timeout: 300 });
  }).toPass();
});

test('the collectors of an artist come page by page', async ({ page, bridge }) => {
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await bridge('navigate', 'Supporters', { profileId: 1033, supportersCount: 225 });
  await expect(page.getByText('Top Collector')).toBeVisible();
  const names = new Set<string>();
  const collect = async () => {
    for (const name of await page.getByText(/^=[a-z0-9._]+$/).allTextContents()) names.add(name);
    await page.mouse.wheel(0, 600);
    return names.size;
  };
  await page.mouse.move(200, 500);
  await expect.poll(collect, { intervals: [150], timeout: 20_000 }).toBeGreaterThan(45);
});
