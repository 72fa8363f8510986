/*
 * Runs the measures named on the command line, or all of them, and prints rows that set the app
 * beside something barer. main starts one backend for each of the three sites and hands their
 * origins to the entries of MEASURES, which return finished rows. The measures run one after
 * another in one shared browser, and their pages are closed in between. One that fails is reported
 * by name and sets the exit code, while the rest still run.
 */
import type { Page } from '@playwright/test';

import { startBackend } from '../backend/server';
import {
  browser,
  closePages,
  measureTap,
  openApp,
  openBareRows,
  openPage,
  startAfresh,
  storeSession,
  within,
  type Helpers,
} from './browser';
import { measureChats } from './chats';
import { measureBareDeck, measureDeck } from './deck';
import { feedPage } from './feedPage';
import { measurePlayer } from './player';
import { measureQuiz } from './quiz';
import { measureBareSwipes, measurePlayerSwipes } from './swipes';
import { measureBarePosts, measureFeed } from './feed';
import { measureBareRows, measureProfile } from './profile';
import { compare, median, printHeader, printRow, type Row } from './table';
import { measureBareView, measureWall } from './wall';

/** For what is over at once, and strays the more. */
const MANY_RUNS = 7;

interface Start {
  url: string;
  text: string;
  place?: string;
  /**
   * Runs before the page is requested, so what it stores is there when the app first looks.
   */
  prepare?(page: Page): Promise<void>;
}

/** From the request for the page until the text is on the screen, and what was loaded for it. */
async function measureStart({ url, text, place = 'body', prepare }: Start) {
  const { page, kilobytes } = await openPage();
  await prepare?.(page);
  // The watch is put in place before the navigation, so a text that appears early isn't missed.
  // Its result waits on window until it is asked for.
  await page.addInitScript(
    (awaited) => Object.assign(window, { shown: (globalThis as unknown as Helpers).whenShown(...awaited) }),
    [text, place] as const,
  );
  // Returns once the new document has begun, without waiting for everything to load. The time is
  // read in the page and counts from the start of its navigation, so it doesn't matter how late
  // the next line asks for it.
  await page.goto(url, { waitUntil: 'commit' });
  const shown = page.evaluate(() => (window as unknown as { shown: Promise<number> }).shown);
  const time = await within(shown, text || place);
  // Read as soon as the text is shown, so what arrives later isn't counted. The sizes are those
  // sent over the network, before decompression.
  return { time, loaded: kilobytes() };
}

const openNotifications = (page: Page) =>
  page.getByRole('button', { name: 'Notifications' }).filter({ visible: true }).first().click();

const FIRST_NOTIFICATION = 'replied to your post';

/** Scrolls through the whole list as a thumb would, and counts the frames that came late. */
async function measureScrolling(url: string) {
  const { page, devtools } = await openBareRows(url);

  const dropped = await page.evaluate(async () => {
    // Takes the first element with more than 5,000 pixels out of sight, which passes over small
    // overflows elsewhere in the page.
    const list = [...document.querySelectorAll('*')].find(
      (element) => element.scrollHeight > element.clientHeight + 5000,
    )!;
    const times: number[] = [];
    await new Promise<void>((resolve) => {
      const step = (time: number) => {
        times.push(time);
        list.scrollTop += 60;
        // The position can be a fraction, so the last 10 pixels count as the end; an exact
        // comparison might never hold. The height is read anew in each frame because it can change
        // while rows are drawn.
        if (list.scrollTop + list.clientHeight >= list.scrollHeight - 10) resolve();
        else requestAnimationFrame(step);
      };
      requestAnimationFrame(step);
    });
    // The times mark both ends of each frame, so there is one frame fewer than times. With 101
    // times over 2,000 ms, 100 frames came where 120 were due: 16.7 % dropped.
    const frames = Math.round((times.at(-1)! - times[0]!) / (1000 / 60));
    return 100 * Math.max(0, 1 - (times.length - 1) / frames);
  });

  // Leaves only what the page still holds; otherwise the figure would depend on when the last
  // collection happened to run.
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  return { dropped, memory: usedSize / 1024 ** 2 };
}

/** Reads a page of the feed into the models that screens show, beside what reading its text takes anyway. */
async function measureTransform(url: string) {
  const { page } = await openBareRows(url);
  const times = await page.evaluate((text) => {
    const found = { oblune: [] as number[], bare: [] as number[] };
    // The text is parsed again in each round, so transformPage gets fresh objects. The median
    // gives little weight to the first rounds, which run before the engine has optimised the code.
    for (let round = 0; round < 60; round++) {
      const start = performance.now();
      const posts = JSON.parse(text);
      const parsed = performance.now();
      (globalThis as any).transformPage(posts);
      found.oblune.push(performance.now() - parsed);
      found.bare.push(parsed - start);
    }
    return found;
  }, feedPage(100));
  return { oblune: median(times.oblune), bare: median(times.bare) };
}

/** Opens a page that was open a moment ago. */
async function measureCachedPage(origin: string) {
  const { page } = await openApp(origin);
  await openNotifications(page);
  await page.getByText(FIRST_NOTIFICATION).first().waitFor();
  await page.evaluate(() => (window as any).oblune.pressBack());
  // The text has to be gone first. whenShown looks at once, and a list still in the page would end
  // the measure right after the tap.
  await page.getByText(FIRST_NOTIFICATION).first().waitFor({ state: 'detached' });
  return { time: await measureTap(page, () => openNotifications(page), FIRST_NOTIFICATION) };
}

async function measureBarePage(url: string) {
  const { page } = await openPage();
  await page.goto(url);
  return { time: await measureTap(page, () => page.getByText('Open').click(), 'Person number 0') };
}

const EMPTY_APP = 'an empty app';
const BARE_ROWS = 'the list with bare views';

/** The addresses of the app and of what it is compared with. */
type Sites = Record<'app' | 'empty' | 'rows', string>;

/** What can be measured alone: `npm run bench -- chats`. */
const MEASURES: Record<string, (sites: Sites) => Promise<Row[]>> = {
  async start({ app, empty }) {
    const emptyStart = () => measureStart({ url: empty, text: 'Empty' });
    const landing = await compare(
      () => measureStart({ url: app, text: 'Continue With Email' }),
      emptyStart,
      MANY_RUNS,
    );
    const firstList = await compare(
      () =>
        measureStart({
          url: app,
          text: '',
          place: '[aria-label^=Like]',
          // Signing in happens before the navigation, so it adds nothing to the measured time.
          prepare: (page) => storeSession(page, app),
        }),
      emptyStart,
      MANY_RUNS,
    );
    return [
      { measure: 'Start to the landing screen', unit: 'ms', ...landing('time'), beside: EMPTY_APP },
      { measure: '  loaded for it', unit: 'KB', ...landing('loaded'), beside: EMPTY_APP },
      { measure: 'Signed-in start to the first post', unit: 'ms', ...firstList('time'), beside: EMPTY_APP },
      { measure: '  loaded for it', unit: 'KB', ...firstList('loaded'), beside: EMPTY_APP },
    ];
  },

  async pages({ app, rows }) {
    const time = await compare(
      () => measureCachedPage(app),
      () => measureBarePage(`${rows}/?tap`),
      MANY_RUNS,
    );
    return [
      { measure: 'Tap to a page that was open before', unit: 'ms', ...time('time'), beside: 'bare rows' },
    ];
  },

  async lists({ rows }) {
    const scrolling = await compare(
      () => measureScrolling(rows),
      () => measureScrolling(`${rows}/?bare`),
    );
    // Needs no compare: the same rounds on one page give both sides, already under the names a row
    // uses.
    const transform = await measureTransform(`${rows}/?bare`);
    return [
      {
        measure: 'Scrolling 500 rows, frames dropped',
        unit: '%',
        ...scrolling('dropped'),
        beside: BARE_ROWS,
      },
      { measure: '  memory afterwards', unit: 'MB', ...scrolling('memory'), beside: BARE_ROWS },
      { measure: '100 feed posts to models', unit: 'ms', ...transform, beside: 'JSON.parse of them' },
    ];
  },

  async feed({ app, rows }) {
    const feed = await compare(
      () => measureFeed(app),
      () => measureBarePosts(`${rows}/?posts`),
    );
    const beside = 'their pictures alone';
    // The 200 repeats POSTS in feed.ts by hand; change both together.
    return [
      { measure: 'Scrolling 200 posts, frames dropped', unit: '%', ...feed('dropped'), beside },
      { measure: '  memory afterwards', unit: 'MB', ...feed('memory'), beside },
    ];
  },

  async profile({ app, rows }) {
    const profile = await compare(
      () => measureProfile(app),
      () => measureBareRows(rows),
    );
    return [
      { measure: 'Scrolling a profile, frames dropped', unit: '%', ...profile('dropped'), beside: BARE_ROWS },
      {
        measure: 'Tap to a profile that was open before',
        unit: 'ms',
        ...profile('time'),
        beside: 'bare rows',
      },
    ];
  },

  async deck({ app, rows }) {
    const deck = await compare(
      () => measureDeck(app),
      () => measureBareDeck(`${rows}/?deck`),
    );
    const beside = 'bare moving views';
    // The 7 repeats SKIPS in deck.ts by hand.
    return [
      { measure: 'Skipping 7 cards, frames dropped', unit: '%', ...deck('dropped'), beside },
      { measure: '  tap to the next card', unit: 'ms', ...deck('time'), beside },
    ];
  },

  async wall({ app, rows }) {
    const wall = await compare(
      () => measureWall(app),
      () => measureBareView(`${rows}/?moving`),
    );
    const beside = 'a bare moving view';
    return [{ measure: 'Dragging on the wall, frames dropped', unit: '%', ...wall('dropped'), beside }];
  },

  // Builds its rows itself, because sending is compared with a request and not with the bare rows.
  chats: ({ app, rows }) => measureChats(app, rows),

  async player({ app, rows }) {
    const swipes = await compare(
      () => measurePlayerSwipes(app),
      () => measureBareSwipes(`${rows}/?carousel`),
    );
    const beside = 'a list of their pictures';
    return [
      { measure: 'Swiping through 10 tracks, frames dropped', unit: '%', ...swipes('dropped'), beside },
      ...(await measurePlayer(app)),
    ];
  },

  quiz: ({ app, rows }) => measureQuiz(app, rows),
};

async function main() {
  const asked = process.argv.slice(2);
  const names = asked.length > 0 ? asked : Object.keys(MEASURES);
  // Checked before any backend starts, so a mistyped name ends the run at once with the list of
  // names that exist.
  const unknown = names.filter((name) => !MEASURES[name]);
  if (unknown.length > 0) {
    console.error(`No measure ${unknown.join(', ')}: ${Object.keys(MEASURES).join(', ')}`);
    process.exit(1);
  }
  const backends = await Promise.all(
    [process.env.OBLUNE_WEB || 'dist/web', 'dist/empty', 'dist/rows'].map((webRoot) =>
      startBackend({ port: 0, webRoot }),
    ),
  );
  // Promise.all keeps the order of its input, so the origins line up with the three folders above.
  const [app, empty, rows] = backends.map(({ origin }) => origin) as [string, string, string];
  await startAfresh(app);
  printHeader();
  for (const name of names) {
    try {
      // Rows are printed only when the whole measure has come through, so one that fails halfway
      // prints none.
      (await MEASURES[name]!({ app, empty, rows })).forEach(printRow);
    } catch (error) {
      console.error(`${name}: ${(error as Error).message}`);
      // Only sets the code, where process.exit would skip the remaining measures and the closing
      // of browser and backends.
      process.exitCode = 1;
    }
    // Stands after the catch, so pages of a failed measure are closed too and can't slow down the
    // next one.
    await closePages();
  }
  await (await browser).close();
  await Promise.all(backends.map((backend) => backend.close()));
}

void main();
