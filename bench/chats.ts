/*
 * Times the opening and scrolling of a long conversation, and the way of a message from the press
 * to the sender's confirmation and to the reader's screen. Each account gets a page of its own,
 * signed in before the app first loads. The conversation is set beside bare rows, the sending
 * beside the median of one small request made after each message. The two parts run one after the
 * other and come back together as rows for the table.
 */
import type { Page } from '@playwright/test';

import { measureTap, openPage, storeSession, within, type Helpers } from './browser';
import { measureBareRows, scrollForAWhile } from './profile';
import { compare, median, type Row } from './table';

const SENT_MESSAGES = 5;

/** Nobody scrolls before they have looked. */
const GLANCE_MS = 500;

/**
 * Screens beneath the open one can stay in the page, so a name may match more than once; only a
 * visible match counts. The locator is looked up again at each use, so it can be made before the
 * button is there.
 */
const button = (page: Page, name: RegExp | string) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();

async function openChats(origin: string, email: string) {
  const { page } = await openPage({ hasTouch: true });
  await storeSession(page, origin, email);
  // An init script only takes effect on documents loaded later, so this and the session have to
  // come before the goto.
  await page.addInitScript(() => {
    const now = JSON.stringify(new Date().toISOString());
    localStorage.setItem('oblune/DeviceStorage/hasAcknowledgedMessagingRulesLastTime', now);
  });
  await page.goto(origin);
  await page.getByRole('tab', { name: /^Chats/ }).click();
  return page;
}

/** Opens a room with more than 300 messages, and scrolls back in it. */
async function measureLongConversation(origin: string) {
  const page = await openChats(origin, 'ravi@oblune.test');
  const room = button(page, 'Low Tides');
  // Waiting here keeps the loading of the list out of the measured time.
  await room.waitFor();
  // A mouse that rests on the list would hear of each row that passes beneath it.
  const time = await measureTap(page, () => room.tap(), 'Maureen, what are the rules?');
  await page.waitForTimeout(GLANCE_MS);
  return { time, dropped: await scrollForAWhile(page) };
}

/** From the press on “Send” until the sender sees that it is sent, and until the other one reads it. */
async function measureSending(origin: string) {
  const own = await openChats(origin, 'ravi@oblune.test');
  const other = await openChats(origin, 'ines@oblune.test');
  await button(own, /^Ines Aguiar/).click();
  await button(other, /^Ravi Menon/).click();
  // The reader's room has to be open before the first message, or the first time would include
  // opening it. The sender's side needs no such wait, as fill waits for the field itself.
  await other.getByPlaceholder('Say something...').waitFor();

  const times = { sent: [] as number[], read: [] as number[], request: [] as number[] };
  for (let count = 0; count < SENT_MESSAGES; count++) {
    // The number makes each text new, so the wait for “Testing, 1” can't end on the message before
    // it.
    const text = `Testing, ${count}`;
    await own.getByPlaceholder('Say something...').fill(text);
    // Not awaited yet: the reader's page must be watching before the sender presses. It answers
    // with Date.now() because performance.now() counts from each page's own start and can't be
    // compared between two pages.
    const read = other.evaluate(async (awaited) => {
      await (globalThis as unknown as Helpers).whenShown(awaited);
      return Date.now();
    }, text);
    // Catches the same pointerup that measureTap times, but on the clock the reader uses. The
    // listener stays for later presses, where resolving a settled promise again does nothing.
    const pressed = own.evaluate(
      () => new Promise<number>((resolve) => addEventListener('pointerup', () => resolve(Date.now()), true)),
    );
    // Text content joins neighbouring elements without a space, so message 0 counts as sent once
    // “Testing, 0Sent” appears.
    times.sent.push(await measureTap(own, () => button(own, 'Send').click(), `${text}Sent`));
    times.read.push((await within(read, text)) - (await pressed));
    times.request.push(
      await own.evaluate(async () => {
        const start = performance.now();
        // Without no-store a later round could be answered from the cache and would no longer cost
        // a request.
        await fetch('/favicon.ico', { cache: 'no-store' });
        return performance.now() - start;
      }),
    );
  }
  return times;
}

export async function measureChats(origin: string, rowsOrigin: string): Promise<Row[]> {
  const conversation = await compare(
    () => measureLongConversation(origin),
    () => measureBareRows(rowsOrigin),
  );
  const { sent, read, request } = await measureSending(origin);
  const besideRequest = { unit: 'ms', bare: median(request), beside: 'one request' } as const;
  const beside = 'bare rows';
  return [
    { measure: 'Tap to a conversation of 320 messages', unit: 'ms', ...conversation('time'), beside },
    { measure: '  scrolling it, frames dropped', unit: '%', ...conversation('dropped'), beside },
    { measure: 'Press on “Send” to “Sent”', oblune: median(sent), ...besideRequest },
    { measure: '  to the other browser', oblune: median(read), ...besideRequest },
  ];
}
