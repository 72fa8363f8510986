import { useSendQuizResults } from '#/hooks/quiz/useStoreQuizResult';

/** Draws nothing: it sends what couldn't be stored when it was played. */
export function UnsentQuizResults() {
  useSendQuizResults();
  return null;
}
