import AxeBuilder from '@axe-core/playwright';
import { expect, test } from '@playwright/test';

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
  'Lists',
  'Placeholders',
  'Moving',
];

test.use({ contextOptions: { reducedMotion: 'reduce' } });

test('every component shows itself and can be used by everybody', async ({ page }, testInfo) => {
  const gallery = await startBackend({ port: 0, webRoot: 'dist/gallery' });
  try {
    for (const section of SECTIONS) {
      await page.goto(`${gallery.origin}/?section=${section}`);
      await expect(page.getByRole('heading', { name: section, exact: true })).toBeVisible();
      await testInfo.attach(section, { body: await page.screenshot(), contentType: 'image/png' });

      const { violations } = await new AxeBuilder({ page }).analyze();
      const faults = violations.map(
        ({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html.slice(0, 200)).join(' | ')}`,
      );
      expect.soft(faults, section).toEqual([]);
    }
  } finally {
    await gallery.close();
  }
});
