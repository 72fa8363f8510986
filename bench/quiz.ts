import type { Page } from '@playwright/test';

import { openApp, openBareRows, within } from './browser';
import { compare, median, type Row } from './table';

const MIRA_SOL = 5001;
const QUESTIONS = 10;
/** Nobody answers before the options have come in. */
const REST_MS = 700;

/** From the tap on an answer until a frame with its new colour has been drawn. */
async function measureAnswer(page: Page, at: { x: number; y: number }) {
  // It has to listen before the tap comes.
  await page.evaluate(() => {
    const measure = async ({ target }: Event) => {
      const start = performance.now();
      const answer = (target as Element).closest('[role=button]')!;
      const look = () => {
        const { backgroundColor, borderTopColor } = getComputedStyle(answer);
        return backgroundColor + borderTopColor;
      };
      const before = look();
      while (look() === before) await new Promise(requestAnimationFrame);
      await new Promise((resolve) => setTimeout(resolve));
      return performance.now() - start;
    };
    const coloured = new Promise<number>((resolve) =>
      addEventListener('pointerup', (event) => resolve(measure(event)), { capture: true, once: true }),
    );
    Object.assign(window, { coloured });
  });
  await page.mouse.click(at.x, at.y);
  return within(
    page.evaluate(() => (window as unknown as { coloured: Promise<number> }).coloured),
    'The colour of an answer',
  );
}

/** What the game's timer shows, and the page's own clock in the same frame. */
const readTimer = (page: Page) =>
  page.evaluate(async () => {
    const timer = document.querySelector<HTMLInputElement>('[aria-label="Elapsed time"]')!;
    const clock = await new Promise<number>(requestAnimationFrame);
    await new Promise((resolve) => setTimeout(resolve));
    const [minutes, seconds] = (timer.value ?? timer.textContent).split(':').map(Number);
    return (minutes! * 60 + seconds!) * 1000 - clock;
  });

/** Plays a game: how long an answer waits for its colour, and how far the timer strays until the last question. */
async function playGame(origin: string) {
  const { page } = await openApp(origin);
  await page.getByRole('tab').first().waitFor();
  await page.evaluate(
    (quizSubjectId) =>
      (window as any).oblune.navigate('MusicQuiz', { screen: 'QuizSubject', params: { quizSubjectId } }),
    MIRA_SOL,
  );
  await page.getByRole('button', { name: 'Start now →' }).click();

  const times: number[] = [];
  const lags: number[] = [];
  for (let left = QUESTIONS; left > 0; left--) {
    await page.getByText(left === 1 ? '1 song left' : `${left} songs left`).waitFor();
    await page.waitForTimeout(REST_MS);
    lags.push(await readTimer(page));
    times.push(await measureAnswer(page, { x: 195, y: 480 }));
  }
  return { time: median(times), drift: Math.abs(lags.at(-1)! - lags[0]!) };
}

async function pressBareAnswers(url: string) {
  const { page } = await openBareRows(url);
  const times: number[] = [];
  for (let question = 0; question < QUESTIONS; question++) {
    await page.waitForTimeout(REST_MS);
    times.push(await measureAnswer(page, { x: 195, y: 30 }));
  }
  return { time: median(times), drift: 0 };
}

export async function measureQuiz(origin: string, rowsOrigin: string): Promise<Row[]> {
  const game = await compare(
    () => playGame(origin),
    () => pressBareAnswers(`${rowsOrigin}/?answers`),
    1,
  );
  return [
    { measure: 'Tap on a quiz answer to its colour', unit: 'ms', ...game('time'), beside: 'bare rows' },
    { measure: '  drift of the timer over a game', unit: 'ms', ...game('drift'), beside: 'the clock' },
  ];
}
