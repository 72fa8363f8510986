import { addAttempt, bringUpToDate, QUIZ_LIVES_WINDOW_MS, readLives, type QuizLives } from './quizLives';

const start: QuizLives = { attemptsUsed: 0, firstAttemptAt: null };
const END = 1000 + QUIZ_LIVES_WINDOW_MS;

it('takes three games for a window, counts the one that was under way, and gives all lives back at its end', () => {
  const used = [1000, 2000, 3000, 4000].reduce(addAttempt, start);
  expect(used).toEqual({ attemptsUsed: 4, firstAttemptAt: 1000 });
  expect(readLives(used, END - 1)).toEqual({ attemptsRemaining: 0, nextLifeAt: new Date(END) });
  expect(readLives(used, END)).toEqual({ attemptsRemaining: 3, nextLifeAt: null });
  expect(bringUpToDate(used, END - 1)).toBe(used);
  expect(bringUpToDate(used, END)).toEqual(start);
  expect(addAttempt(used, END)).toEqual({ attemptsUsed: 1, firstAttemptAt: END });
});

it('opens again after one window when the clock had been a year ahead, and gives no life back before', () => {
  const YEAR = 365 * 24 * 60 * 60 * 1000;
  const used = [YEAR, YEAR, YEAR].reduce(addAttempt, start);
  expect(readLives(used, 1000)).toEqual({ attemptsRemaining: 0, nextLifeAt: new Date(END) });
  const corrected = bringUpToDate(used, 1000);
  expect(readLives(corrected, END - 1)).toEqual({ attemptsRemaining: 0, nextLifeAt: new Date(END) });
  expect(readLives(corrected, END).attemptsRemaining).toBe(3);
});
