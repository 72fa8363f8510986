import type { Page } from '@playwright/test';

import { LONGEST_WAIT_MS, openApp, openBareRows, startAfresh } from './browser';
import { median } from './table';

const SKIPS = 7;
/** The card has faded by then. */
const REST_MS = 900;
const SKIP = { x: 290, y: 735 };
const NAME = { x: 60, y: 134 };

interface Skip {
  next: number;
  frames: number;
  due: number;
}

/** Starts watching first, so that the next tap is seen however quickly it comes. */
const watchName = (page: Page) =>
  page.evaluate(
    ([name, rest, patience]) => {
      const shown = () => document.elementFromPoint(name.x, name.y)?.textContent;
      const before = shown();
      const measure = async () => {
        const start = performance.now();
        let frames = 0;
        let next = 0;
        while (performance.now() - start < (next ? rest : patience)) {
          await new Promise(requestAnimationFrame);
          frames++;
          if (!next && shown() !== before) next = performance.now() - start;
        }
        return { next, frames, due: (performance.now() - start) / (1000 / 60) };
      };
      const skipped = new Promise<Skip>((resolve) =>
        addEventListener('pointerup', () => resolve(measure()), { capture: true, once: true }),
      );
      Object.assign(window, { skipped });
    },
    [NAME, REST_MS, LONGEST_WAIT_MS] as const,
  );

/** Skips some cards: how long until the next name is on the screen, and how many frames came late meanwhile. */
async function skipCards(page: Page) {
  const times: number[] = [];
  let [late, due] = [0, 0];
  for (let skipped = 0; skipped < SKIPS; skipped++) {
    await watchName(page);
    await page.mouse.click(SKIP.x, SKIP.y);
    const result = await page.evaluate(() => (window as unknown as { skipped: Promise<Skip> }).skipped);
    if (!result.next) throw new Error('The deck stands still');
    times.push(result.next);
    due += result.due;
    late += Math.max(0, result.due - result.frames);
  }
  return { time: median(times), dropped: (100 * late) / due };
}

export async function measureDeck(origin: string) {
  // Each person is met once.
  await startAfresh(origin);
  const { page } = await openApp(origin);
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('button', { name: 'Skip' }).first().waitFor();
  await page.waitForTimeout(3000);
  return skipCards(page);
}

/** The same pictures, moving in the same way, without anything else. */
export async function measureBareDeck(url: string) {
  const { page } = await openBareRows(url);
  await page.waitForTimeout(1000);
  return skipCards(page);
}
