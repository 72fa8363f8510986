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

const hasExpired = ({ firstAttemptAt }: QuizLives, now: number) =>
  firstAttemptAt !== null && now >= firstAttemptAt + QUIZ_LIVES_WINDOW_MS;

export const addAttempt = (lives: QuizLives, now: number): QuizLives =>
  lives.firstAttemptAt === null || hasExpired(lives, now)
    ? { attemptsUsed: 1, firstAttemptAt: now }
    : { ...lives, attemptsUsed: lives.attemptsUsed + 1 };

export const clearExpired = (lives: QuizLives, now: number) => (hasExpired(lives, now) ? NO_WINDOW : lives);

export function readLives(lives: QuizLives, now: number) {
  const { attemptsUsed, firstAttemptAt } = clearExpired(lives, now);
  const attemptsRemaining = Math.max(0, QUIZ_LIVES_MAX - attemptsUsed);
  const isOut = attemptsRemaining === 0 && firstAttemptAt !== null;
  return { attemptsRemaining, nextLifeAt: isOut ? new Date(firstAttemptAt + QUIZ_LIVES_WINDOW_MS) : null };
}

/** Worked out when the stored value changes: a window that ends meanwhile is noticed by the next write. */
export const RemainingQuizLivesAtom = atom((get) => readLives(get(QuizLivesAtom), Date.now()));
