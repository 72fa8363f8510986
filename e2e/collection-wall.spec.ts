import type { Page } from '@playwright/test';

import { expect, signIn, test, type Bridge } from './support/test';
import { restingPlace } from './support/touch';

const tile = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}, .*place`) });
const place = (page: Page, name: string, number: number) =>
  expect(tile(page, name)).toHaveAccessibleName(new RegExp(`place ${number}$`));

async function openWall(page: Page, bridge: Bridge) {
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await bridge('navigate', 'EditGrid');
  await restingPlace(tile(page, 'Harbour Lights'));
}

async function centreOf(page: Page, name: string) {
  const { x, y, width, height } = (await tile(page, name).boundingBox())!;
  return [x + width / 2, y + height / 2] as const;
}

async function drag(page: Page, name: string, onto: string) {
  const from = await centreOf(page, name);
  const to = await centreOf(page, onto);
  await page.mouse.move(...from);
  await page.mouse.down();
  await page.mouse.move(...to, { steps: 8 });
  await page.mouse.up();
}

test.beforeEach(async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await openWall(page, bridge);
});

test('a dragged track stays where it was put, even when the editor is closed at once', async ({
  page,
  bridge,
}) => {
  await place(page, 'Harbour Lights', 8);
  await drag(page, 'Harbour Lights', 'Soft Machinery');
  await bridge('pressBack');
  await expect(tile(page, 'Harbour Lights')).toBeHidden();

  await openWall(page, bridge);
  await place(page, 'Harbour Lights', 2);
  await place(page, 'Soft Machinery', 3);

  await tile(page, 'Harbour Lights').press('Shift+ArrowDown');
  await place(page, 'Harbour Lights', 7);
  await page.reload();
  await openWall(page, bridge);
  await place(page, 'Harbour Lights', 7);
});

test('whoever moves a track that plays can still pause it on their wall', async ({ page, bridge }) => {
  const track = (verb: string) =>
    page.getByRole('button', { name: new RegExp(`^${verb} Harbour Lights,`) }).last();
  await bridge('pressBack');
  await bridge('navigate', 'Profile', { profileId: 1001 });
  await track('Play').click();
  await openWall(page, bridge);
  const saved = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('mutation GridReplace(')),
  );
  await drag(page, 'Harbour Lights', 'Soft Machinery');
  await saved;
  await bridge('pressBack');
  await track('Pause').click();
  await expect(track('Play')).toBeVisible();
});

test('a refused order slides back, and the next one is saved', async ({ page }) => {
  let isRefused = true;
  await page.route('**/*', async (route) => {
    const isSave = route.request().postData()?.includes('mutation GridReplace(');
    if (!isSave || !isRefused) return route.fallback();
    // Long enough to see the new order.
    await page.waitForTimeout(800);
    await route.fulfill({ json: { data: { gridReplace: { success: false } } } });
  });
  const home = await centreOf(page, 'Tiger');
  await drag(page, 'Tiger', 'Spin');
  await place(page, 'Tiger', 15);
  await place(page, 'Tiger', 7);
  await expect.poll(() => centreOf(page, 'Tiger')).toEqual(home);

  isRefused = false;
  await drag(page, 'Tiger', 'Spin');
  await place(page, 'Tiger', 15);
  await page.waitForTimeout(500);
  await place(page, 'Tiger', 15);
});

test('a full swipe takes a track off the wall, a short one does not', async ({ page }) => {
  const more = page.getByRole('button', { name: 'More for Soft Machinery' });
  const swipe = async (distance: number) => {
    const { x, y } = await restingPlace(more);
    await page.mouse.move(x - 40, y + 20);
    await page.mouse.down();
    await page.mouse.move(x - 40 - distance, y + 20, { steps: 8 });
    await page.mouse.up();
  };
  await swipe(80);
  await expect(more).toBeVisible();
  await swipe(140);
  await expect(more).toBeHidden();
  await expect(tile(page, 'Soft Machinery')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Free, place 2' })).toBeVisible();
});

test('a free place gets a track, and the question that follows can be closed', async ({ page }) => {
  await page.getByRole('button', { name: 'Free, place 14' }).click();
  await page.getByRole('button', { name: 'Echo' }).click();
  await expect(page.getByRole('heading', { name: /working well for you/ })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await place(page, 'Echo', 14);
});

test('free tracks are looked for beyond the first page, when most of that hangs on the wall', async ({
  page,
}) => {
  await page.route('**/*', async (route) => {
    const request = route.request().postData() ?? '';
    if (!/query GetOwnedPaginatedItems.*"skip":0/s.test(request)) return route.fallback();
    const response = await route.fetch();
    const json = await response.json();
    const { data } = json.data.ownedPaginatedItems;
    data.push(...Array.from({ length: 20 - data.length }, () => data[0]));
    await route.fulfill({ response, json });
  });
  const secondPage = page.waitForRequest((request) => !!request.postData()?.includes('"skip":20'));
  await page.getByRole('button', { name: 'Free, place 14' }).click();
  await secondPage;
});
