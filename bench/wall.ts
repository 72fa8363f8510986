import type { Page } from '@playwright/test';

import { openApp, openPage } from './browser';

const DRAG_MS = 2000;

/** Drags what lies there to and fro, ever further down, and counts the frames that came late. */
async function drag(page: Page, { x, y }: { x: number; y: number }) {
  // It has to watch before the drag begins.
  await page.evaluate(() => {
    const measure = async () => {
      const start = performance.now();
      let [frames, isOver] = [0, false];
      addEventListener('pointerup', () => (isOver = true), { capture: true, once: true });
      while (!isOver) {
        await new Promise(requestAnimationFrame);
        frames++;
      }
      const due = (performance.now() - start) / (1000 / 60);
      return 100 * Math.max(0, 1 - frames / due);
    };
    const dragged = new Promise<number>((resolve) =>
      addEventListener('pointerdown', () => resolve(measure()), { capture: true, once: true }),
    );
    Object.assign(window, { dragged });
  });

  await page.mouse.move(x, y);
  await page.mouse.down();
  const start = performance.now();
  for (let way = 0; way < 1; way = (performance.now() - start) / DRAG_MS) {
    await page.mouse.move(x + 125 * (1 - Math.cos(6 * Math.PI * way)), y + 125 * way);
  }
  await page.mouse.up();
  return page.evaluate(() => (window as unknown as { dragged: Promise<number> }).dragged);
}

/** Drags a track over the whole of its collection wall. */
export async function measureWall(origin: string) {
  const { page } = await openApp(origin);
  await page.getByRole('tab').first().waitFor();
  await page.evaluate(() => (window as any).oblune.navigate('EditGrid'));
  const first = page.getByRole('button', { name: /, place 1$/ });
  await first.waitFor();
  await page.waitForTimeout(3000);
  const name = (await first.getAttribute('aria-label'))!;
  const { x, y, width, height } = (await first.boundingBox())!;
  const dropped = await drag(page, { x: x + width / 2, y: y + height / 2 });
  // It has to have gone to another place.
  await page.getByRole('button', { name, exact: true }).waitFor({ state: 'detached' });
  return { dropped };
}

/** One of its pictures, moving in the same way. */
export async function measureBareView(url: string) {
  const { page } = await openPage();
  await page.goto(url);
  await page.waitForTimeout(1500);
  return { dropped: await drag(page, { x: 60, y: 100 }) };
}
