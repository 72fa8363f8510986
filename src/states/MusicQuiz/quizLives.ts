import { atom } from 'jotai';

import { AppConstants } from '#/core/settings/AppConstants';
import { atomWithStorage } from '#/core/storage/atomWithStorage';

/** How many games can be finished before a window ends; then all lives come back together. */
const QUIZ_LIVES_MAX = 3;

const DAY_MS = 24 * 60 * 60 * 1000;
const TWO_MINUTES_MS = 2 * 60 * 1000;
export const QUIZ_LIVES_WINDOW_MS = AppConstants.isPROD === 'true' ? DAY_MS : TWO_MINUTES_MS;

export interface QuizLives {
  attemptsUsed: number;
  /** The end of the game that opened the window; null while none is open. */
  firstAttemptAt: number | null;
}

const NO_WINDOW: QuizLives = { attemptsUsed: 0, firstAttemptAt: null };

export const QuizLivesAtom = atomWithStorage<QuizLives>('quizLivesState', NO_WINDOW);

/**
 * The lives as they stand now. A window that begins later was opened by a clock that was ahead: it begins now instead, or
 * the quiz would stay closed until then.
 */
export function bringUpToDate(lives: QuizLives, now: number): QuizLives {
  const { firstAttemptAt } = lives;
  if (firstAttemptAt === null) return lives;
  if (now >= firstAttemptAt + QUIZ_LIVES_WINDOW_MS) return NO_WINDOW;
  return firstAttemptAt > now ? { ...lives, firstAttemptAt: now } : lives;
}

export function addAttempt(lives: QuizLives, now: number): QuizLives {
  const { attemptsUsed, firstAttemptAt } = bringUpToDate(lives, now);
  return { attemptsUsed: attemptsUsed + 1, firstAttemptAt: firstAttemptAt ?? now };
}

export function readLives(lives: QuizLives, now: number) {
  const { attemptsUsed, firstAttemptAt } = bringUpToDate(lives, now);
  const attemptsRemaining = Math.max(0, QUIZ_LIVES_MAX - attemptsUsed);
  const isOut = attemptsRemaining === 0 && firstAttemptAt !== null;
  return { attemptsRemaining, nextLifeAt: isOut ? new Date(firstAttemptAt + QUIZ_LIVES_WINDOW_MS) : null };
}

/** Worked out when the stored value changes: a window that ends meanwhile is noticed by the next write. */
export const RemainingQuizLivesAtom = atom((get) => readLives(get(QuizLivesAtom), Date.now()));
