import type { Page } from '@playwright/test';

import { SCREENS_THAT_READ } from './support/everyScreen';
import { expect, signIn, test, type Bridge } from './support/test';

type Answer = 'as usual' | 'fail' | 'never' | 'empty';

/** Longer than anybody waits. */
const LATE_MS = 20_000;

const emptied = (value: unknown): unknown => {
  if (Array.isArray(value)) return [];
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, part]) => [name, name === 'total' ? 0 : emptied(part)]),
  );
};

/** Decides how reads are answered from now on, and remembers which there were. */
async function takeOverReads(page: Page) {
  const reads = new Set<string>();
  let answer: Answer = 'as usual';
  await page.route('**/api/graphql', async (route) => {
    const { query } = route.request().postDataJSON() as { query: string };
    const name = /^\s*query\s+(\w+)/.exec(query)?.[1];
    if (!name || answer === 'as usual') return route.continue();
    reads.add(name);
    if (answer === 'never') return;
    if (answer === 'empty') {
      const full = await route.fetch();
      return route.fulfill({ json: emptied(await full.json()) });
    }
    const extensions = { code: 'INTERNAL_SERVER_ERROR' };
    return route.fulfill({ json: { data: null, errors: [{ message: 'No', extensions }] } });
  });
  return { reads, answerReads: (next: Answer) => void (answer = next) };
}

const retries = (page: Page) => page.getByRole('button', { name: 'Try again' }).filter({ visible: true });

async function start(page: Page, bridge: Bridge) {
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Like/ }).first()).toBeVisible();
  return (name: string) => bridge('navigate', ...SCREENS_THAT_READ[name]!);
}

for (const name of Object.keys(SCREENS_THAT_READ)) {
  test(`${name}: what fails says so and heals, and nobody waits for ever`, async ({ page, bridge }) => {
    await page.clock.install();
    const open = await start(page, bridge);
    const { answerReads } = await takeOverReads(page);
    answerReads('fail');
    await open(name);
    await expect(retries(page).first()).toBeVisible();
    answerReads('as usual');
    await retries(page).first().click();
    await expect(retries(page)).toHaveCount(0);

    await page.reload();
    await expect(page.getByRole('button', { name: /^Like/ }).first()).toBeVisible();
    answerReads('never');
    await open(name);
    await page.clock.fastForward(LATE_MS);
    await expect(retries(page).first()).toBeVisible();
  });
}
