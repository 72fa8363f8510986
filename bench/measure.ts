import { chromium, type Browser, type Page } from '@playwright/test';

import { startBackend, type Backend } from '../backend/server';

const SLOW_DOWN = 4;
const RUNS = 5;

interface Measures {
  [measure: string]: number;
}

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

async function openPage(browser: Browser) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    reducedMotion: 'no-preference',
  });
  // The compiler that runs this file calls it in every function, also in those that the page gets.
  await context.addInitScript('globalThis.__name = (value) => value');
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });
  let bytes = 0;
  await devtools.send('Network.enable');
  devtools.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  return { context, page, devtools, getBytes: () => bytes };
}

/** From the request until the text is on the screen. */
async function measureStart(
  browser: Browser,
  url: string,
  text: string | RegExp,
  prepare?: (page: Page) => Promise<void>,
) {
  const { context, page, getBytes } = await openPage(browser);
  await prepare?.(page);
  const start = performance.now();
  await page.goto(url, { waitUntil: 'commit' });
  await page.getByText(text).first().waitFor();
  const milliseconds = performance.now() - start;
  const kilobytes = getBytes() / 1024;
  await context.close();
  return { milliseconds, kilobytes };
}

async function repeat(run: () => Promise<Measures>): Promise<Measures> {
  const results: Measures[] = [];
  for (let index = 0; index < RUNS; index++) results.push(await run());
  return Object.fromEntries(
    Object.keys(results[0] ?? {}).map((name) => [name, median(results.map((result) => result[name] ?? NaN))]),
  );
}

/** Scrolls through the whole list as a thumb would, and counts the frames that came late. */
async function measureScrolling(browser: Browser, url: string): Promise<Measures> {
  const { context, page, devtools } = await openPage(browser);
  await page.goto(url);
  await page.getByText('Person number 0').waitFor();

  const frames = await page.evaluate(async () => {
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
    const gaps = times.slice(1).map((time, index) => time - times[index]!);
    return {
      total: gaps.length,
      late: gaps.reduce((late, gap) => late + Math.max(0, Math.round(gap / 16.7) - 1), 0),
    };
  });

  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  await context.close();
  return {
    'frames dropped, of 100': (100 * frames.late) / (frames.total + frames.late),
    'memory, MB': usedSize / 1024 ** 2,
  };
}

function print(title: string, ours: Measures, others: Measures, otherName: string) {
  console.log(`\n${title}`);
  console.log(`  ${''.padEnd(26)}${'Oblune'.padStart(10)}${otherName.padStart(14)}${'ratio'.padStart(9)}`);
  for (const [name, value] of Object.entries(ours)) {
    const other = others[name] ?? NaN;
    const ratio = other === 0 ? '–' : (value / other).toFixed(2);
    console.log(
      `  ${name.padEnd(26)}${value.toFixed(1).padStart(10)}${other.toFixed(1).padStart(14)}${ratio.padStart(9)}`,
    );
  }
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

async function main() {
  const [app, empty, rows] = await Promise.all(
    ['dist/web', 'dist/empty', 'dist/rows'].map((webRoot) => startBackend({ port: 0, webRoot })),
  );
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });

  const startOf = async (
    ...args: Parameters<typeof measureStart> extends [any, ...infer Rest] ? Rest : never
  ) => {
    const { milliseconds, kilobytes } = await measureStart(browser, ...args);
    return { 'time, ms': milliseconds, 'loaded, KB': kilobytes };
  };
  const emptyStart = await repeat(() => startOf(empty!.origin, 'Empty'));
  print(
    'Start to the landing screen',
    await repeat(() => startOf(app!.origin, 'Continue With Email')),
    emptyStart,
    'empty app',
  );
  print(
    'Start to the first list, signed in',
    await repeat(() => startOf(`${app!.origin}/?open=Notifications`, /./, storeSession(app!))),
    emptyStart,
    'empty app',
  );
  print(
    'Scrolling 500 rows',
    await repeat(() => measureScrolling(browser, rows!.origin)),
    await repeat(() => measureScrolling(browser, `${rows!.origin}/?bare`)),
    'bare views',
  );

  await browser.close();
  await Promise.all([app, empty, rows].map((backend) => backend?.close()));
}

void main();
