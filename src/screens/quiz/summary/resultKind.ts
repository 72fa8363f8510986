import type { QuizResult } from '#/transformers/quiz/types';

export type ResultKind = 'newRecord' | 'closeToRecord' | 'default' | 'unknown';

const CLOSE_MS = 5000;

export function judgeResult(
  { score, timeSpentMilliseconds }: { score: number; timeSpentMilliseconds: number },
  best: Pick<QuizResult, 'score' | 'timeSpentMilliseconds'> | null | undefined,
): ResultKind {
  if (best === undefined) return 'unknown';
  if (!best || score > best.score) return 'newRecord';
  if (score < best.score) return 'default';
  const slower = timeSpentMilliseconds - best.timeSpentMilliseconds;
  if (slower < 0) return 'newRecord';
  return slower <= CLOSE_MS ? 'closeToRecord' : 'default';
}
