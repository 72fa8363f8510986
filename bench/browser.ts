import { chromium, type Page } from '@playwright/test';

/** How much slower a phone is than the machine that measures. */
const SLOW_DOWN = 4;

export const browser = chromium.launch({
  executablePath: process.env.CHROMIUM,
  args: ['--autoplay-policy=no-user-gesture-required'],
});

export const LONGEST_WAIT_MS = 60_000;

/** A measure that never comes ends the run with its name. */
export const within = <Value>(awaited: Promise<Value>, name: string) =>
  Promise.race([
    awaited,
    new Promise<never>((_resolve, reject) =>
      setTimeout(() => reject(new Error(`“${name}” never came`)), LONGEST_WAIT_MS).unref(),
    ),
  ]);

/** The backend as it is at first, without what would open in front of what is measured. */
export async function startAfresh(origin: string) {
  const control = (action: string, body: object) =>
    fetch(`${origin}/control/${action}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
  await control('reset', {});
  await control('flags', { app_dailyRewardsEnabled: false });
}

export async function openPage({ hasTouch = false } = {}) {
  const context = await (await browser).newContext({ viewport: { width: 390, height: 844 }, hasTouch });
  context.setDefaultTimeout(LONGEST_WAIT_MS);
  // The compiler of these files calls it in every function, including those that run in the page.
  await context.addInitScript('globalThis.__name = (value) => value');
  await context.addInitScript(`globalThis.whenShown = ${String(whenShown)}`);
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });
  await devtools.send('Network.enable');
  let bytes = 0;
  devtools.on('Network.dataReceived', ({ encodedDataLength }) => (bytes += encodedDataLength));
  return { page, devtools, kilobytes: () => bytes / 1024 };
}

/** Opens what the app is compared with. */
export async function openBareRows(url: string) {
  const opened = await openPage();
  await opened.page.goto(url);
  await opened.page.getByText('Person number 0').waitFor();
  return opened;
}

export async function closePages() {
  const contexts = (await browser).contexts();
  await Promise.all(contexts.map((context) => context.close()));
}

export async function storeSession(page: Page, origin: string, email = 'ravi@oblune.test') {
  const data = { email, password: 'oblune-demo' };
  const answer = await page.request.post(`${origin}/api/auth/login`, { data });
  await page.addInitScript(
    (tokens) => localStorage.setItem('oblune/DevelopmentSecureStore/session-tokens', tokens),
    await answer.text(),
  );
}

/** Opens the app for somebody who is signed in. */
export async function openApp(origin: string, options?: { hasTouch: boolean }) {
  const opened = await openPage(options);
  await storeSession(opened.page, origin);
  await opened.page.goto(origin);
  return opened;
}

/** What the functions that run in the page can use. */
export interface Helpers {
  whenShown: typeof whenShown;
}

/** Resolves with the time at which a frame with the text has been drawn, or with the text in a certain place. */
function whenShown(text: string, place = 'body') {
  return new Promise<number>((resolve) => {
    const look = () => {
      if (!document.querySelector(place)?.textContent.includes(text)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    };
    const observer = new MutationObserver(look);
    observer.observe(document, { childList: true, subtree: true, characterData: true });
    look();
  });
}

/** Milliseconds from the press until a frame with the text has been drawn. */
export async function measureTap(page: Page, press: () => Promise<void>, text: string) {
  const time = page.evaluate(async (awaited) => {
    const start = await new Promise<number>((resolve) =>
      addEventListener('pointerup', () => resolve(performance.now()), { capture: true, once: true }),
    );
    return (await (globalThis as unknown as Helpers).whenShown(awaited)) - start;
  }, text);
  await press();
  return within(time, text);
}
