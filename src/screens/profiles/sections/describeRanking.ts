import type { TranslationKey } from '#/localization/translator';
import { Color } from '#/theme/Color';
import type { QuizResultRanking } from '#/transformers/quiz/types';

const RANKS = [
  { upTo: 0.1, text: 'profileBestQuizResults.ranking.percentileTop01', color: '#FF5CB5' },
  { upTo: 1, text: 'profileBestQuizResults.ranking.percentileTop1', color: '#E06BFF' },
  { upTo: 5, text: 'profileBestQuizResults.ranking.percentileTop5', color: '#19BDEB' },
] as const;

interface Ranking {
  text?: TranslationKey;
  values?: Record<string, string | number>;
  isBold?: boolean;
  color: string;
}

/** How somebody ranks among all players of the subject. Empty where the backend gives no ranking. */
export function describeRanking({ percentile, global }: QuizResultRanking): Ranking {
  if (percentile !== undefined) {
    const rank = RANKS.find(({ upTo }) => Number(percentile) <= upTo);
    return {
      text: rank?.text ?? 'profileBestQuizResults.ranking.percentile',
      values: { percentile },
      isBold: !!rank,
      color: rank?.color ?? Color.WHITE_80,
    };
  }
  return global
    ? {
        text: 'profileBestQuizResults.ranking.global',
        values: { rank: global },
        isBold: true,
        color: Color.BLUE_LIGHT,
      }
    : { color: Color.WHITE_80 };
}
