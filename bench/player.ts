import { chromium, type Page } from '@playwright/test';

import { startBackend } from '../backend/server';

const SLOW_DOWN = 4;
const RUNS = 9;
/** Nobody taps before the page has taken in the last change. */
const REST_MS = 600;
/** Two pairs of tracks of about the same length. */
const PAIRS: number[][] = [
  [2004, 2013],
  [2012, 2018],
];
const PLAYERS = ['app', 'element'] as const;

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

/** From the tap until the browser says that the sound is out. */
const measure = (page: Page, player: (typeof PLAYERS)[number], id: number) =>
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

async function main() {
  const backend = await startBackend({ port: 0 });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM,
    args: ['--autoplay-policy=no-user-gesture-required'],
  });
  const login = await fetch(`${backend.origin}/api/auth/login`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email: 'ravi@oblune.test', password: 'oblune-demo' }),
  });
  const tokens = await login.text();

  const results = {
    app: { new: [] as number[], cached: [] as number[] },
    element: { new: [] as number[], cached: [] as number[] },
  };
  for (let run = 0; run < RUNS; run++) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    // The compiler that runs this file calls it in every function, also in those that the page gets.
    await page.addInitScript('globalThis.__name = (value) => value');
    await page.addInitScript((session) => {
      localStorage.setItem('oblune/DevelopmentSecureStore/session-tokens', session);
      const elements = new Set<HTMLMediaElement>();
      const { play } = HTMLMediaElement.prototype;
      HTMLMediaElement.prototype.play = function () {
        if (!elements.has(this)) this.addEventListener('playing', () => (window as any).onSound?.());
        elements.add(this);
        return play.call(this);
      };
      Object.assign(window, { silence: () => elements.forEach((element) => element.pause()) });
    }, tokens);
    await page.goto(backend.origin);
    await page.getByRole('tab').first().waitFor();
    await page.evaluate((ids) => (window as any).oblune.playTracks(ids), PAIRS.flat());
    // By then the player is set up.
    await page.waitForTimeout(1500);
    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });

    // Each player has its own pair, so that neither finds what the other has fetched. The first one to play wakes
    // the sound output, so they take turns.
    const players = run % 2 ? PLAYERS : PLAYERS.toReversed();
    const pairOf = (player: (typeof PLAYERS)[number]) => PAIRS[(PLAYERS.indexOf(player) + (run >> 1)) % 2]!;
    for (const [round, index] of [0, 1, 0].entries()) {
      for (const player of players) {
        const milliseconds = await measure(page, player, pairOf(player)[index]!);
        await page.waitForTimeout(REST_MS);
        results[player][round < 2 ? 'new' : 'cached'].push(milliseconds);
      }
    }
    await context.close();
  }

  console.log('\nFrom the tap to the sound, ms');
  console.log(`  ${''.padEnd(26)}${'Oblune'.padStart(10)}${'bare element'.padStart(14)}`);
  for (const state of ['new', 'cached'] as const) {
    const [app, element] = [median(results.app[state]), median(results.element[state])];
    const label = state === 'new' ? 'a new track' : 'one that was heard before';
    console.log(`  ${label.padEnd(26)}${app.toFixed(1).padStart(10)}${element.toFixed(1).padStart(14)}`);
  }
  await browser.close();
  await backend.close();
}

void main();
