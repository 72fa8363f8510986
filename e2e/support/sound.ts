import type { Page } from '@playwright/test';

import { expect, signIn } from './test';

export interface Sound {
  track: string;
  at: number;
}

/** Hears every sound element of the page, and presses what the page offers to the lock screen. */
export async function listen(page: Page) {
  await page.addInitScript(() => {
    const sounds = new Set<HTMLMediaElement>();
    const play = HTMLMediaElement.prototype.play;
    HTMLMediaElement.prototype.play = function () {
      sounds.add(this);
      return play.call(this);
    };
    const controls: Record<string, MediaSessionActionHandler | null> = {};
    const setActionHandler = navigator.mediaSession.setActionHandler.bind(navigator.mediaSession);
    navigator.mediaSession.setActionHandler = (action, handler) => {
      controls[action] = handler;
      setActionHandler(action, handler);
    };
    const heard = () =>
      [...sounds].filter(({ paused, ended, readyState }) => !paused && !ended && readyState > 2);
    Object.assign(window, {
      sounding: () =>
        heard().map(({ currentSrc, currentTime }) => ({
          track: currentSrc.split('/').pop(),
          at: currentTime,
        })),
      playToEnd: () => heard().forEach((sound) => (sound.currentTime = sound.duration - 0.3)),
      press: (action: MediaSessionAction, details: object) => controls[action]!({ action, ...details }),
    });
  });
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
}

export const sounding = (page: Page): Promise<Sound[]> => page.evaluate(() => (window as any).sounding());
/** Returns where the sound was at that moment. */
export const press = (page: Page, action: string, details = {}): Promise<number | undefined> =>
  page.evaluate(
    ([name, more]) => {
      const { press: pressControl, sounding: hear } = window as any;
      const [sound] = hear();
      pressControl(name, more);
      return sound?.at;
    },
    [action, details] as const,
  );

/** Exactly one sound plays, and it moves on. */
export async function expectToHear(page: Page, { id }: { id: number | string }, from = 0) {
  await expect.poll(() => sounding(page)).toEqual([{ track: `${id}.mp3`, at: expect.any(Number) }]);
  const [before] = await sounding(page);
  expect(before!.at).toBeGreaterThanOrEqual(from);
  await expect.poll(async () => (await sounding(page))[0]?.at).toBeGreaterThan(before!.at);
}
export const expectSilence = (page: Page) => expect.poll(() => sounding(page)).toEqual([]);
