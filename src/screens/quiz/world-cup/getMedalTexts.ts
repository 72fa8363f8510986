import { getTranslation } from '#/localization/translator';
import { formatWorldCupPercentile, getWorldCupGuessedSeconds, type MedalTier } from './worldCupRules';

interface Win {
  tier: MedalTier;
  topPercentile: number | null;
  subjectName: string;
  score: number;
  questionCount: number;
  timeSpentMilliseconds: number;
}

export const getMedalTexts = ({ tier, topPercentile, subjectName, timeSpentMilliseconds, ...game }: Win) => ({
  title:
    tier === 'crystal'
      ? getTranslation('musicQuiz.worldCup.medal.rankTitle', { subjectName })
      : getTranslation('musicQuiz.worldCup.medal.fanTitle', {
          subjectName,
          percentile: formatWorldCupPercentile(topPercentile),
        }),
  subtitle: getTranslation('musicQuiz.worldCup.medal.guessedSubtitle', {
    ...game,
    seconds: getWorldCupGuessedSeconds(timeSpentMilliseconds),
  }),
});
