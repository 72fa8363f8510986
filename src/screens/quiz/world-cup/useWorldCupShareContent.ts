import { useLocalization } from '#/hooks/localization/useLocalization';
import type { QuizResult } from '#/transformers/quiz/types';
import { WORLD_CUP_MEDAL_ASSETS } from './worldCupContent';
import { getMedalTexts } from './getMedalTexts';
import { getWorldCupMedalTier, isWorldCupQuiz } from './worldCupRules';

interface Input {
  quizSubjectKey?: string;
  subjectName: string;
  bestResult: QuizResult | null;
}

export interface WorldCupShareContent {
  medalSource: number;
  title: string;
  subtitle: string;
  shareLinkTitle: string;
  shareLinkDescription: string;
}

/** What the event says about a result; null for every other quiz, and before there is a result. */
export function useWorldCupShareContent({
  quizSubjectKey,
  subjectName,
  bestResult,
}: Input): WorldCupShareContent | null {
  const { t } = useLocalization();
  if (!isWorldCupQuiz(quizSubjectKey) || !bestResult) return null;

  const { ranking, score, maximumScore, timeSpentMilliseconds } = bestResult;
  const { topPercentile } = ranking;
  const tier = getWorldCupMedalTier(ranking.global, topPercentile);
  return {
    medalSource: WORLD_CUP_MEDAL_ASSETS[tier],
    ...getMedalTexts({
      tier,
      topPercentile,
      subjectName,
      score,
      questionCount: maximumScore,
      timeSpentMilliseconds,
    }),
    shareLinkTitle: t('musicQuiz.worldCup.shareLink.title', { subjectName }),
    shareLinkDescription: t('musicQuiz.worldCup.shareLink.description'),
  };
}
