export const WORLD_CUP_QUIZ_KEY = 'world-cup';

export type MedalTier = 'crystal' | 'gold' | 'silver' | 'bronze';

export const isWorldCupQuiz = (quizSubjectKey?: string | null) => quizSubjectKey === WORLD_CUP_QUIZ_KEY;

/** The overall winner gets the crystal; a percentile of 0.1 is still gold, one of 1 still silver. */
export function getWorldCupMedalTier(globalRank?: number | null, topPercentile?: number | null): MedalTier {
  if (globalRank === 1) return 'crystal';
  if (topPercentile === null || topPercentile === undefined) return 'bronze';
  if (topPercentile <= 0.1) return 'gold';
  return topPercentile <= 1 ? 'silver' : 'bronze';
}

const UNKNOWN_PERCENTILE = 10;

export function formatWorldCupPercentile(topPercentile?: number | null) {
  const percentile = topPercentile ?? UNKNOWN_PERCENTILE;
  return percentile < 1 ? (Math.round(percentile * 10) / 10).toFixed(1) : String(Math.round(percentile));
}

export const getWorldCupGuessedSeconds = (timeSpentMilliseconds: number) =>
  Math.ceil(timeSpentMilliseconds / 1000);
