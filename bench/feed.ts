/*
 * Scrolls a list by a fixed step in each frame and reports the share of frames dropped and the
 * script memory in use at the end. The app's feed and the bare posts go through the same function,
 * so their numbers can be compared. Each is first waited for until its content shows.
 */
import type { Page } from '@playwright/test';

import { openApp, openBareRows } from './browser';

const POSTS = 200;
const POINTS_A_FRAME = 60;

/** Scrolls through as many posts as were asked for. More than one video at a time would be a fault. */
async function scrollThrough(page: Page) {
  const { dropped, videos } = await page.evaluate(
    async ([posts, step]) => {
      const room = ({ scrollHeight, clientHeight }: Element) => scrollHeight - clientHeight;
      const list = [...document.querySelectorAll('*')]
        .filter((element) => getComputedStyle(element).overflowY !== 'hidden' && element.clientHeight > 0)
        .reduce((last, next) => (room(next) > room(last) ? next : last));
      // 200 posts at 300 pixels make 60,000 pixels, or 1,000 steps of 60. The cap on frames ends
      // the loop for a list that is too short to get that far.
      const end = posts! * 300;
      const start = performance.now();
      let frames = 0;
      let mostVideos = 0;
      while (list.scrollTop < end && frames < end / step!) {
        await new Promise(requestAnimationFrame);
        list.scrollTop += step!;
        frames++;
        mostVideos = Math.max(mostVideos, document.querySelectorAll('video').length);
      }
      // 1,000 frames in 20 seconds, where 1,200 were due, give 16.7 % dropped.
      const due = (performance.now() - start) / (1000 / 60);
      return { dropped: 100 * Math.max(0, 1 - frames / due), videos: mostVideos };
    },
    [POSTS, POINTS_A_FRAME],
  );
  if (videos > 1) throw new Error(`${videos} videos at a time`);
  const memory = await page.evaluate(() => (performance as any).memory.usedJSHeapSize / 1e6);
  return { dropped, memory };
}

export async function measureFeed(origin: string) {
  const { page } = await openApp(origin);
  await page.getByRole('button', { name: /^Like/ }).first().waitFor();
  return scrollThrough(page);
}

/** The same pictures with a text each. */
export async function measureBarePosts(url: string) {
  const { page } = await openBareRows(url);
  return scrollThrough(page);
}
