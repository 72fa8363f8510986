import { chromium, type Browser, type Page } from '@playwright/test';

import { startBackend, type Backend } from '../backend/server';
import { measureTap, openApp, openPage, within, type Helpers } from './browser';
import { measureChats } from './chats';
import { measureBareDeck, measureDeck } from './deck';
import { feedPage } from './feedPage';
import { measurePlayer } from './player';
import { measureQuiz } from './quiz';
import { measureBareSwipes, measurePlayerSwipes } from './swipes';
import { measureBarePosts, measureFeed } from './feed';
import { measureBareRows, measureProfile } from './profile';
import { median, printTable, type Row } from './table';
import { measureBareView, measureWall } from './wall';

const RUNS = 7;

type Values<Name extends string> = Record<Name, number>;

/** Alternates between the two, so that whatever else the machine is doing affects both. */
async function compare<Name extends string>(
  oblune: () => Promise<Values<Name>>,
  bare: () => Promise<Values<Name>>,
  runs = RUNS,
) {
  const results = { oblune: [] as Values<Name>[], bare: [] as Values<Name>[] };
  for (let run = 0; run < runs; run++) {
    results.oblune.push(await oblune());
    results.bare.push(await bare());
  }
  return (name: Name) => ({
    oblune: median(results.oblune.map((result) => result[name])),
    bare: median(results.bare.map((result) => result[name])),
  });
}

interface Start {
  url: string;
  text: string;
  prepare?(page: Page): Promise<void>;
}

/** From the request for the page until the text is on the screen, and what was loaded for it. */
async function measureStart(browser: Browser, { url, text, prepare }: Start) {
  const { context, page, kilobytes } = await openPage(browser);
  await prepare?.(page);
  const shown = new Promise<number>((resolve) => void page.exposeFunction('reportShown', resolve));
  await page.addInitScript((awaited) => {
    const helpers = globalThis as unknown as Helpers & { reportShown(time: number): void };
    void helpers.whenShown(awaited).then((time) => helpers.reportShown(time));
  }, text);
  await page.goto(url, { waitUntil: 'commit' });
  const time = await within(shown, text);
  const loaded = kilobytes();
  await context.close();
  return { time, loaded };
}

const storeSession = (backend: Backend) => async (page: Page) => {
  const answer = await page.request.post(`${backend.origin}/api/auth/login`, {
    data: { email: 'ravi@oblune.test', password: 'oblune-demo' },
  });
  await page.addInitScript(
    (tokens) => localStorage.setItem('oblune/DevelopmentSecureStore/session-tokens', tokens),
    await answer.text(),
  );
};

const openNotifications = (page: Page) =>
  page.getByRole('button', { name: 'Notifications' }).filter({ visible: true }).first().click();

/** Presses the button for the notification centre as soon as there is one, and again while the app isn't ready to answer. */
const openNotificationsAtOnce = (page: Page) =>
  page.addInitScript(() => {
    const timer = setInterval(() => {
      const button = document.querySelector<HTMLElement>('[role=button][aria-label=Notifications]');
      button?.click();
      if (document.querySelector('[role=heading]')?.textContent === 'Notifications') clearInterval(timer);
    }, 50);
  });

const FIRST_NOTIFICATION = 'replied to your post';

/** Scrolls through the whole list as a thumb would, and counts the frames that came late. */
async function measureScrolling(browser: Browser, url: string) {
  const { context, page, devtools } = await openPage(browser);
  await page.goto(url);
  await page.getByText('Person number 0').waitFor();

  const dropped = await page.evaluate(async () => {
    const list = [...document.querySelectorAll('*')].find(
      (element) => element.scrollHeight > element.clientHeight + 5000,
    )!;
    const times: number[] = [];
    await new Promise<void>((resolve) => {
      const step = (time: number) => {
        times.push(time);
        list.scrollTop += 60;
        if (list.scrollTop + list.clientHeight >= list.scrollHeight - 10) resolve();
        else requestAnimationFrame(step);
      };
      requestAnimationFrame(step);
    });
    const frames = Math.round((times.at(-1)! - times[0]!) / (1000 / 60));
    return 100 * Math.max(0, 1 - (times.length - 1) / frames);
  });

  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  await context.close();
  return { dropped, memory: usedSize / 1024 ** 2 };
}

/** Reads a page of the feed into the models that screens show, beside what reading its text takes anyway. */
async function measureTransform(browser: Browser, url: string) {
  const { context, page } = await openPage(browser);
  await page.goto(url);
  const times = await page.evaluate((text) => {
    const found = { oblune: [] as number[], bare: [] as number[] };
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
  await context.close();
  return { oblune: median(times.oblune), bare: median(times.bare) };
}

/** Opens a page that was open a moment ago. */
async function measureCachedPage(browser: Browser, backend: Backend) {
  const { context, page } = await openApp(browser, backend.origin, storeSession(backend));
  await openNotifications(page);
  await page.getByText(FIRST_NOTIFICATION).first().waitFor();
  await page.evaluate(() => (window as any).oblune.pressBack());
  await page.getByText(FIRST_NOTIFICATION).first().waitFor({ state: 'detached' });
  const time = await measureTap(page, () => openNotifications(page), FIRST_NOTIFICATION);
  await context.close();
  return { time };
}

async function measureBarePage(browser: Browser, url: string) {
  const { context, page } = await openPage(browser);
  await page.goto(url);
  const time = await measureTap(page, () => page.getByText('Open').click(), 'Person number 0');
  await context.close();
  return { time };
}

async function measureAll(browser: Browser, [app, empty, rows]: Backend[]): Promise<Row[]> {
  const emptyStart = () => measureStart(browser, { url: empty!.origin, text: 'Empty' });
  const landing = await compare(
    () => measureStart(browser, { url: app!.origin, text: 'Continue With Email' }),
    emptyStart,
  );
  const firstList = await compare(
    () =>
      measureStart(browser, {
        url: app!.origin,
        text: FIRST_NOTIFICATION,
        async prepare(page) {
          await storeSession(app!)(page);
          await openNotificationsAtOnce(page);
        },
      }),
    emptyStart,
  );
  const scrolling = await compare(
    () => measureScrolling(browser, rows!.origin),
    () => measureScrolling(browser, `${rows!.origin}/?bare`),
    3,
  );
  const cachedPage = await compare(
    () => measureCachedPage(browser, app!),
    () => measureBarePage(browser, `${rows!.origin}/?tap`),
  );
  const swipes = await compare(
    () => measurePlayerSwipes(browser, app!.origin, storeSession(app!)),
    () => measureBareSwipes(browser, `${rows!.origin}/?carousel`),
    3,
  );
  const profile = await compare(
    () => measureProfile(browser, app!.origin, storeSession(app!)),
    () => measureBareRows(browser, rows!.origin),
    3,
  );
  const feed = await compare(
    () => measureFeed(browser, app!.origin, storeSession(app!)),
    () => measureBarePosts(browser, `${rows!.origin}/?posts`),
    3,
  );
  const deck = await compare(
    () => measureDeck(browser, app!.origin, storeSession(app!)),
    () => measureBareDeck(browser, `${rows!.origin}/?deck`),
    3,
  );
  const wall = await compare(
    () => measureWall(browser, app!.origin, storeSession(app!)),
    () => measureBareView(browser, `${rows!.origin}/?moving`),
    3,
  );
  const transform = await measureTransform(browser, `${rows!.origin}/?bare`);

  const emptyApp = 'an empty app';
  const bareRows = 'the list with bare views';
  const barePosts = 'their pictures alone';
  return [
    { measure: 'Start to the landing screen', unit: 'ms', ...landing('time'), beside: emptyApp },
    { measure: '  loaded for it', unit: 'KB', ...landing('loaded'), beside: emptyApp },
    { measure: 'Signed-in start to the first list', unit: 'ms', ...firstList('time'), beside: emptyApp },
    { measure: '  loaded for it', unit: 'KB', ...firstList('loaded'), beside: emptyApp },
    { measure: 'Tap to a page that was open before', unit: 'ms', ...cachedPage('time'), beside: 'bare rows' },
    { measure: 'Scrolling 500 rows, frames dropped', unit: '%', ...scrolling('dropped'), beside: bareRows },
    { measure: '  memory afterwards', unit: 'MB', ...scrolling('memory'), beside: bareRows },
    {
      measure: 'Swiping through 10 tracks, frames dropped',
      unit: '%',
      ...swipes('dropped'),
      beside: 'a list of their pictures',
    },
    { measure: 'Scrolling 200 posts, frames dropped', unit: '%', ...feed('dropped'), beside: barePosts },
    { measure: '  memory afterwards', unit: 'MB', ...feed('memory'), beside: barePosts },
    { measure: 'Scrolling a profile, frames dropped', unit: '%', ...profile('dropped'), beside: bareRows },
    { measure: 'Tap to a profile that was open before', unit: 'ms', ...profile('time'), beside: 'bare rows' },
    {
      measure: 'Skipping 10 cards, frames dropped',
      unit: '%',
      ...deck('dropped'),
      beside: 'bare moving views',
    },
    { measure: '  tap to the next card', unit: 'ms', ...deck('time'), beside: 'bare moving views' },
    {
      measure: 'Dragging on the wall, frames dropped',
      unit: '%',
      ...wall('dropped'),
      beside: 'a bare moving view',
    },
    { measure: '100 feed posts to models', unit: 'ms', ...transform, beside: 'JSON.parse of them' },
    ...(await measureChats(browser, app!.origin, rows!.origin)),
    ...(await measurePlayer(browser, app!.origin, storeSession(app!))),
    ...(await measureQuiz(browser, app!.origin, rows!.origin, storeSession(app!))),
  ];
}

async function main() {
  const backends = await Promise.all(
    [process.env.OBLUNE_WEB || 'dist/web', 'dist/empty', 'dist/rows'].map((webRoot) =>
      startBackend({ port: 0, webRoot }),
    ),
  );
  // They would open in front of what is measured.
  await fetch(`${backends[0]!.origin}/control/flags`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ app_dailyRewardsEnabled: false }),
  });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM,
    args: ['--autoplay-policy=no-user-gesture-required'],
  });
  printTable(await measureAll(browser, backends));
  await browser.close();
  await Promise.all(backends.map((backend) => backend.close()));
}

void main();
