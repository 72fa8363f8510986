import { expect, type Locator, type Page } from '@playwright/test';

interface Point {
  x: number;
  y: number;
}

const STEPS = 10;

/** Where something is once it has come to rest: screens, pages and greetings slide in. */
export async function restingPlace(what: Locator) {
  await expect(what).toBeInViewport({ ratio: 1 });
  let place = { x: NaN, y: NaN };
  const hasMoved = async () => {
    const before = place;
    place = (await what.boundingBox())!;
    return place.x !== before.x || place.y !== before.y;
  };
  await expect.poll(hasMoved, { intervals: [100] }).toBe(false);
  return place;
}

/** Drags a finger across the screen, and lets go while it moves. */
export async function swipe(page: Page, from: Point, to: Point) {
  const client = await page.context().newCDPSession(page);
  const touch = async (type: 'touchStart' | 'touchMove' | 'touchEnd', point?: Point) => {
    await client.send('Input.dispatchTouchEvent', { type, touchPoints: point ? [point] : [] });
    // Otherwise the browser merges the moves into one.
    await page.evaluate(() => new Promise(requestAnimationFrame));
  };
  await touch('touchStart', from);
  for (let step = 1; step <= STEPS; step++) {
    const share = step / STEPS;
    await touch('touchMove', { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share });
  }
  await touch('touchEnd');
  await client.detach();
}
