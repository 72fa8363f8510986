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
      // A jump is silent for a moment, and the end comes later, or the next track in its place.
      playToEnd: () =>
        Promise.all(
          heard().map((sound) => {
            const end = new Promise((resolve) => {
              for (const event of ['ended', 'emptied'])
                sound.addEventListener(event, resolve, { once: true });
            });
            sound.currentTime = sound.duration - 0.3;
            return end;
          }),
        ).then(() => undefined),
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
  let heard: Sound[] = [];
  const listenAgain = async () => (heard = await sounding(page));
  await expect.poll(listenAgain).toEqual([{ track: `${id}.mp3`, at: expect.any(Number) }]);
  const { at } = heard[0]!;
  expect(at).toBeGreaterThanOrEqual(from);
  await expect.poll(async () => (await sounding(page))[0]?.at).toBeGreaterThan(at);
}
export const expectSilence = (page: Page) => expect.poll(() => sounding(page)).toEqual([]);
