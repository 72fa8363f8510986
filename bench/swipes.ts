import type { Page } from '@playwright/test';

import { swipe } from '../e2e/support/touch';
import { openApp, openPage } from './browser';

const TRACKS = [2001, 2002, 2003, 2004, 2005, 2006, 2007, 2008, 2009, 2010, 2012];
const FRAME_MS = 1000 / 60;
/** A page has come to rest by then, and its track plays. */
const REST_MS = 700;

interface Moment {
  time: number;
  left: number;
}

/** The code of the other screens has come by then. */
const LATER_CODE_MS = 8000;

/** Swipes through ten pages of the carousel that lies there, and counts the frames that came late while it moved. */
async function measureSwipes(page: Page) {
  const at = { x: 330, y: 220 };
  await page.waitForFunction(
    ({ x, y, pages }) => {
      const isCarousel = (element: Element) => element.scrollWidth === element.clientWidth * pages;
      const carousel = document.elementsFromPoint(x, y).find(isCarousel);
      if (!carousel) return false;
      const moments: Moment[] = [];
      Object.assign(window, { moments });
      const look = (time: number) => {
        moments.push({ time, left: carousel.scrollLeft });
        requestAnimationFrame(look);
      };
      requestAnimationFrame(look);
      return true;
    },
    { ...at, pages: TRACKS.length },
  );

  for (let turn = 1; turn < TRACKS.length; turn++) {
    await swipe(page, at, { ...at, x: 40 });
    await page.waitForTimeout(REST_MS);
  }
  return page.evaluate((length) => {
    const { moments } = window as unknown as { moments: Moment[] };
    let [due, late] = [0, 0];
    moments.slice(1).forEach(({ time, left }, index) => {
      const before = moments[index]!;
      if (left === before.left) return;
      const steps = Math.max(1, Math.round((time - before.time) / length));
      due += steps;
      late += steps - 1;
    });
    return { dropped: (100 * late) / due, pages: moments.at(-1)!.left / innerWidth };
  }, FRAME_MS);
}

/** Through ten tracks of the player, with the sound on. */
export async function measurePlayerSwipes(origin: string) {
  const { page } = await openApp(origin, { hasTouch: true });
  await page.getByRole('tab').first().waitFor();
  await page.evaluate((ids) => (window as any).oblune.playTracks(ids, 0), TRACKS);
  await page.evaluate(() => (window as any).oblune.navigate('CurrentContextPlayer'));
  await page.getByText('Listeners').waitFor({ state: 'attached' });
  await page.waitForTimeout(LATER_CODE_MS);
  return measureSwipes(page);
}

/** Through the same pictures in a plain list. */
export async function measureBareSwipes(url: string) {
  const { page } = await openPage({ hasTouch: true });
  await page.goto(url);
  await page.waitForTimeout(1500);
  return measureSwipes(page);
}
