import type { Page } from '@playwright/test';

import { closePages, openPage, storeSession } from './browser';
import { median, type Row } from './table';

const RUNS = 9;
/** Nobody taps before the page has taken in the last change. */
const REST_MS = 600;
/** Two pairs of tracks of about the same length. */
const PAIRS: number[][] = [
  [2004, 2013],
  [2012, 2018],
];
const PLAYERS = ['app', 'element'] as const;

/** From the tap until the browser reports that the sound plays. */
const measureSound = (page: Page, player: (typeof PLAYERS)[number], id: number) =>
  page.evaluate(
    async ([name, track, all]) => {
      const sounds = new Promise<void>((resolve) => Object.assign(window, { onSound: resolve }));
      const start = performance.now();
      if (name === 'app') (window as any).oblune.tapTrack(all.indexOf(track));
      else void new Audio(`/files/audio/${track}.mp3`).play();
      await sounds;
      const milliseconds = performance.now() - start;
      (window as any).silence();
      return milliseconds;
    },
    [player, id, PAIRS.flat()] as const,
  );

/** From the tap on a track to its sound, beside an audio element of the same page. */
export async function measurePlayer(origin: string): Promise<Row[]> {
  const results = {
    app: { new: [] as number[], cached: [] as number[] },
    element: { new: [] as number[], cached: [] as number[] },
  };
  for (let run = 0; run < RUNS; run++) {
    const { page } = await openPage();
    await storeSession(page, origin);
    await page.addInitScript(() => {
      const elements = new Set<HTMLMediaElement>();
      const { play } = HTMLMediaElement.prototype;
      HTMLMediaElement.prototype.play = function () {
        if (!elements.has(this)) this.addEventListener('playing', () => (window as any).onSound?.());
        elements.add(this);
        return play.call(this);
      };
      Object.assign(window, { silence: () => elements.forEach((element) => element.pause()) });
    });
    await page.goto(origin);
    await page.getByRole('tab').first().waitFor();
    await page.evaluate((ids) => (window as any).oblune.playTracks(ids), PAIRS.flat());
    // By then the player is set up.
    await page.waitForTimeout(1500);

    // Each player has its own pair, so that neither finds what the other has fetched. The first one to play wakes
    // the sound output, so they take turns.
    const players = run % 2 ? PLAYERS : PLAYERS.toReversed();
    const pairOf = (player: (typeof PLAYERS)[number]) => PAIRS[(PLAYERS.indexOf(player) + (run >> 1)) % 2]!;
    for (const [round, index] of [0, 1, 0].entries()) {
      for (const player of players) {
        const milliseconds = await measureSound(page, player, pairOf(player)[index]!);
        await page.waitForTimeout(REST_MS);
        results[player][round < 2 ? 'new' : 'cached'].push(milliseconds);
      }
    }
    await closePages();
  }

  const row = (measure: string, state: 'new' | 'cached'): Row => ({
    measure,
    unit: 'ms',
    oblune: median(results.app[state]),
    bare: median(results.element[state]),
    beside: 'an audio element',
  });
  return [row('Tap to the sound of a new track', 'new'), row('  of one that was heard before', 'cached')];
}
