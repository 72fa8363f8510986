import { useState } from 'react';

import {
  useGetQuizSubjectBestResultsQuery,
  type GetQuizSubjectBestResultsQuery,
} from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import type { GradientQuizSubject } from '#/transformers/quiz/types';
import { answerWithin } from '#/utils/answerWithin';
import { wait } from '#/utils/wait';
import { subjectProperties } from '../quizAnalytics';
import type { QuizScreenProps } from '../quizRoutes';
import { getWorldCupMedalTier, type MedalTier } from '../world-cup/worldCupRules';

/** "Calculating" is more believable when it takes a moment. */
export const CALCULATION_MS = 2000;
/** The last known ranking has to do when the new one takes longer. */
const PATIENCE_MS = 4000;

export interface WorldCupMedal {
  tier: MedalTier;
  topPercentile: number | null;
}

interface Input {
  subject: GradientQuizSubject;
  isWorldCupFlow: boolean;
  isNewRecord: boolean;
  navigation: QuizScreenProps<'Summary'>['navigation'];
}

export function useWorldCupMedal({ subject, isWorldCupFlow, isNewRecord, navigation }: Input) {
  const { quizSubjectId } = subject;
  const about = subjectProperties(quizSubjectId, subject);
  const profileId = useActiveProfileId() ?? 0;
  const [medal, setMedal] = useState<WorldCupMedal | null>(null);
  const variables = { quizSubjectId, profileId };
  useGetQuizSubjectBestResultsQuery(variables, { enabled: isWorldCupFlow && profileId !== 0, retry: 5 });

  const revealMedal = async () => {
    const queryKey = useGetQuizSubjectBestResultsQuery.getKey(variables);
    const read = queryClient.invalidateQueries({ queryKey });
    await Promise.all([answerWithin(PATIENCE_MS, read), wait(CALCULATION_MS)]);
    const results = queryClient.getQueryData<GetQuizSubjectBestResultsQuery>(queryKey);
    const ranking = results?.globalBestResult?.ranking;
    const topPercentile = ranking?.topPercentile ?? null;
    const tier = getWorldCupMedalTier(ranking?.global, topPercentile);
    Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_MEDAL_SHOWN, { ...about, tier });
    setMedal({ tier, topPercentile });
  };

  return {
    medal,
    revealMedal,
    dismissMedal: () => setMedal(null),
    shareMedal() {
      Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_SHARE_CLICKED, { ...about, tier: medal?.tier });
      setMedal(null);
      navigation.navigate('MusicQuizShare', { quizSubjectId, isNewRecord });
    },
  };
}
