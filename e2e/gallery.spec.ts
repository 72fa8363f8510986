/*
 * Serves the built gallery from a local backend and checks it in a browser, section by section.
 * Section names come from the file names on disk; `open` loads one section, and `findFaults` runs
 * axe on what the page then shows. Tests run with reduced motion, except the drag test at the end,
 * which turns motion back on and sends raw touch events.
 */
import { readdirSync } from 'node:fs';
import { parse } from 'node:path';

import { AxeBuilder } from '@axe-core/playwright';
import { expect, test as base, type Page } from '@playwright/test';

import { startBackend } from '../backend/server';
import { restingPlace } from './support/touch';

/**
 * `Buttons.tsx` becomes `Buttons`, which has to be the section's key in the gallery too, or `open`
 * waits in vain for its heading. The path is relative to the working directory.
 */
const SECTIONS = readdirSync('e2e/gallery/sections').map((file) => parse(file).name);

const test = base.extend<{ open: (section: string) => Promise<void> }, { gallery: string }>({
  gallery: [
    async ({}, provide) => {
      // One backend serves the tests of a worker. Its address is read from `origin`, as port 0
      // names no fixed port.
      const backend = await startBackend({ port: 0, webRoot: process.env.OBLUNE_GALLERY || 'dist/gallery' });
      await provide(backend.origin);
      await backend.close();
    },
    { scope: 'worker' },
  ],
  open: async ({ page, gallery }, provide) =>
    provide(async (section) => {
      await page.goto(`${gallery}/?section=${section}`);
      await expect(page.getByRole('heading', { name: section, exact: true })).toBeVisible();
    }),
});

async function findFaults(page: Page) {
  // Browsers let the keyboard scroll a list by themselves.
  const check = new AxeBuilder({ page }).disableRules('scrollable-region-focusable');
  const { violations } = await check.analyze();
  // Gives one string per broken rule with the HTML of its elements, so a failed comparison with an
  // empty list shows where to look.
  return violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join(' | ')}`);
}

test.use({ contextOptions: { reducedMotion: 'reduce' } });

for (const section of SECTIONS) {
  test(`${section} can be used by everybody`, async ({ page, open }, testInfo) => {
    await open(section);
    // Taken before the check, so the picture is in the report even when the check fails.
    await testInfo.attach(section, { body: await page.screenshot(), contentType: 'image/png' });
    expect(await findFaults(page)).toEqual([]);
  });
}

test('a button responds to a touch just beside it, and not at all while it is busy or disabled', async ({
  page,
  open,
}) => {
  await open('Buttons');
  // Without `force`, Playwright would wait for a disabled button to become enabled and time out.
  for (const name of ['Saving', 'Not yet']) await page.getByRole('button', { name }).click({ force: true });
  await expect(page.getByText('Pressed 0 times')).toBeVisible();

  const small = (await page.getByRole('button', { name: 'Small' }).boundingBox())!;
  // Clicks seven pixels above the top edge: for a button at y = 100, that is y = 93.
  await page.mouse.click(small.x + small.width / 2, small.y - 7);
  await expect(page.getByText('Pressed 1 times')).toBeVisible();
});

test('a person whose picture fails is shown by a letter', async ({ page, open }) => {
  await open('Avatars');
  await expect(page.getByText('M', { exact: true })).toBeVisible();
});

// `Action sheet` is in two sections, so the test titles need the section to stay distinct.
for (const [section, name] of [
  ['Sheets', 'Action sheet'],
  ['Sheets', 'Modal sheet'],
  ['Dialogs', 'Alert'],
  ['Dialogs', 'Action sheet'],
  ['Dialogs', 'Date'],
] as const) {
  test(`${name} of ${section} can be used by everybody`, async ({ page, open }) => {
    await open(section);
    await page.getByRole('button', { name, exact: true }).click();
    await expect(page.getByRole('dialog')).toBeInViewport({ ratio: 1 });
    expect(await findFaults(page)).toEqual([]);
  });
}

test.describe('with motion', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('a sheet follows a drag on its handle, springs back, and closes when dragged far', async ({
    page,
    open,
  }) => {
    await open('Sheets');
    await page.getByRole('button', { name: 'Modal sheet' }).click();
    const sheet = page.getByRole('dialog', { name: 'Status' });
    const readTop = async () => (await sheet.boundingBox())!.y;
    const { y: top } = await restingPlace(sheet);
    // Such a session exists in Chromium only.
    const client = await page.context().newCDPSession(page);
    const touch = async (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) => {
      await client.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: y === undefined ? [] : [{ x: 195, y }],
      });
      // Otherwise the browser merges the moves into one.
      await page.evaluate(() => new Promise(requestAnimationFrame));
    };

    const lowestOfHandle = top - 3;
    await touch('touchStart', lowestOfHandle);
    // Twelve moves of 5 pixels pull the sheet 60 down; the check asks for just over 30.
    for (let step = 1; step <= 12; step++) await touch('touchMove', lowestOfHandle + step * 5);
    await expect.poll(readTop).toBeGreaterThan(top + 30);
    // A finger that rests before it lets go doesn't throw.
    await page.waitForTimeout(200);
    await touch('touchMove', lowestOfHandle + 61);
    await touch('touchEnd');
    await expect.poll(readTop).toBe(top);

    await touch('touchStart', lowestOfHandle);
    // Now 12 × 15 = 180 pixels, let go without a rest.
    for (let step = 1; step <= 12; step++) await touch('touchMove', lowestOfHandle + step * 15);
    await touch('touchEnd');
    await expect(sheet).toBeHidden();
  });
});
