/*
 * Measures how smoothly a profile scrolls and how fast it opens a second time, with the same two
 * figures for bare rows. The scrolling finds its list by what lies in the middle of the screen, so
 * the chats can use it as well. Both measures scroll first and time the tap last, after the text
 * it waits for has left the page.
 */
import type { Page } from '@playwright/test';

import { measureTap, openApp, openBareRows } from './browser';

const STATUS = 'Bass player. Will argue about B-sides.';
const SCROLLING_MS = 2000;

/** Scrolls the open list down and up again for two seconds, and counts the frames that came late. */
export const scrollForAWhile = (page: Page) =>
  page.evaluate(async (duration) => {
    const room = ({ scrollHeight, clientHeight }: Element) => scrollHeight - clientHeight;
    // Screens beneath the open one stay in the page, with lists of their own.
    const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
    // Of the elements around the middle of the screen, the one with the most room to scroll is
    // taken to be the list.
    const list = [...document.querySelectorAll('*')]
      .filter((element) => getComputedStyle(element).overflowY !== 'hidden' && element.contains(middle))
      .reduce((last, next) => (room(next) > room(last) ? next : last));
    const times: number[] = [];
    let speed = 30;
    await new Promise<void>((resolve) => {
      const step = (time: number) => {
        times.push(time);
        list.scrollTop += speed;
        if (list.scrollTop <= 0) speed = 30;
        // At 30 pixels a frame it turns after 50 frames, at 1,500 pixels; a shorter list turns at
        // its own end.
        if (list.scrollTop >= Math.min(room(list), 1500)) speed = -30;
        // The end depends on the clock, so a slow page gets fewer steps and not a longer run.
        if (time - times[0]! > duration) resolve();
        else requestAnimationFrame(step);
      };
      requestAnimationFrame(step);
    });
    const frames = Math.round((times.at(-1)! - times[0]!) / (1000 / 60));
    return 100 * Math.max(0, 1 - (times.length - 1) / frames);
  }, SCROLLING_MS);

/** Opens one's own profile twice; the second time everything is cached. */
export async function measureProfile(origin: string) {
  const { page } = await openApp(origin);
  const open = () =>
    page.getByRole('button', { name: 'Profile', exact: true }).filter({ visible: true }).first().click();
  await open();
  await page.getByText(STATUS).waitFor();
  await page.getByRole('heading', { name: 'Top Collected Tracks' }).waitFor({ state: 'attached' });
  const dropped = await scrollForAWhile(page);
  await page.evaluate(() => (window as any).oblune.pressBack());
  // A profile still in the page would be found at once and make the second opening look almost
  // free.
  await page.getByText(STATUS).waitFor({ state: 'detached' });
  return { dropped, time: await measureTap(page, open, STATUS) };
}

export async function measureBareRows(url: string) {
  const { page } = await openBareRows(`${url}/?bare`);
  const dropped = await scrollForAWhile(page);
  await page.goto(`${url}/?tap`);
  const time = await measureTap(page, () => page.getByText('Open').click(), 'Person number 0');
  return { dropped, time };
}
