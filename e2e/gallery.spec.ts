import { AxeBuilder } from '@axe-core/playwright';
import { expect, test as base } from '@playwright/test';

import { startBackend } from '../backend/server';

const SECTIONS = [
  'Texts',
  'Buttons',
  'Icons',
  'Avatars',
  'Tags',
  'Headers',
  'Inputs',
  'Sheets',
  'Dialogs',
  'Lists',
  'Placeholders',
  'Moving',
];

const test = base.extend<{ open: (section: string) => Promise<void> }, { gallery: string }>({
  gallery: [
    async ({}, provide) => {
      const backend = await startBackend({ port: 0, webRoot: 'dist/gallery' });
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

test.use({ contextOptions: { reducedMotion: 'reduce' } });

for (const section of SECTIONS) {
  test(`${section} can be used by everybody`, async ({ page, open }, testInfo) => {
    await open(section);
    await testInfo.attach(section, { body: await page.screenshot(), contentType: 'image/png' });

    // Browsers let the keyboard scroll a list by themselves.
    const check = new AxeBuilder({ page }).disableRules('scrollable-region-focusable');
    const { violations } = await check.analyze();
    expect(violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join(' | ')}`)).toEqual(
      [],
    );
  });
}

test('a button answers a finger beside its edge, and not at all while it is busy or disabled', async ({
  page,
  open,
}) => {
  await open('Buttons');
  for (const name of ['Saving', 'Not yet']) await page.getByRole('button', { name }).click({ force: true });
  await expect(page.getByText('Pressed 0 times')).toBeVisible();

  const small = (await page.getByRole('button', { name: 'Small' }).boundingBox())!;
  await page.mouse.click(small.x + small.width / 2, small.y - 7);
  await expect(page.getByText('Pressed 1 times')).toBeVisible();
});

test('a person whose picture fails is shown by a letter', async ({ page, open }) => {
  await open('Avatars');
  await expect(page.getByText('M', { exact: true })).toBeVisible();
});
