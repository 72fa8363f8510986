import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import {
  useGetQuizSubjectBestResultsQuery,
  useStoreQuizResultMutation,
  type GetQuizSubjectBestResultsQuery,
} from '#/api/oblune/graphql/generated';
import { isObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import {
  useInvalidateGetPaginatedPublicProfileQuizResults,
  useInvalidatePublicProfile,
} from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { navigateToMusicQuizSubject } from '#/navigation/navigateTo';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { wait } from '#/utils/wait';
import { subjectProperties } from '../quizAnalytics';
import type { QuizScreenProps } from '../quizRoutes';
import { useHasLeft } from '../useHasLeft';
import { getWorldCupMedalTier, isWorldCupQuiz, type MedalTier } from '../world-cup/worldCupRules';
import { judgeResult } from './resultKind';

const STORE_RETRIES = 5;
/** The person can't leave meanwhile. */
const RETRY_AFTER_MS = 1000;
/** "Calculating" is more believable when it takes a moment. */
const CALCULATION_MS = 2000;

export interface WorldCupMedal {
  tier: MedalTier;
  topPercentile: number | null;
}

export function useSummaryScreen({ route, navigation }: QuizScreenProps<'Summary'>) {
  const { quiz, subject, globalBestResult, score, timeSpentMilliseconds } = route.params;
  const { quizSubjectId, quizSubjectKey, name, picture, colour } = subject;
  const profileId = useActiveProfileId();
  const kind = judgeResult({ score, timeSpentMilliseconds }, globalBestResult);
  const isNewRecord = kind === 'newRecord';
  const isWorldCup = isWorldCupQuiz(quizSubjectKey);
  const about = subjectProperties(quizSubjectId, subject);

  const invalidateResults = useInvalidateGetPaginatedPublicProfileQuizResults();
  const invalidateProfile = useInvalidatePublicProfile();
  const { mutateAsync: store } = useStoreQuizResultMutation({
    // Once refused, a result would be refused again.
    retry: (failures, error) => failures < STORE_RETRIES && !isObluneHttpError(error),
    retryDelay: RETRY_AFTER_MS,
  });
  const [isStoringQuizResult, setIsStoring] = useState(
    profileId !== undefined && (isNewRecord || isWorldCup),
  );
  const [isNotStored, setIsNotStored] = useState(false);
  const [medal, setMedal] = useState<WorldCupMedal | null>(null);
  const hasLeft = useHasLeft();

  const bestResultsKey = operationKey('GetQuizSubjectBestResults', {
    quizSubjectId,
    profileId: profileId ?? 0,
  });
  useGetQuizSubjectBestResultsQuery(
    { quizSubjectId, profileId: profileId ?? 0 },
    { enabled: isWorldCup && profileId !== undefined, retry: STORE_RETRIES },
  );

  const revealMedal = async () => {
    await Promise.allSettled([
      queryClient.invalidateQueries({ queryKey: bestResultsKey }),
      wait(CALCULATION_MS),
    ]);
    const results = queryClient.getQueryData<GetQuizSubjectBestResultsQuery>(bestResultsKey);
    const ranking = results?.globalBestResult?.ranking;
    const topPercentile = ranking?.topPercentile ?? null;
    const tier = getWorldCupMedalTier(ranking?.global, topPercentile);
    Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_MEDAL_SHOWN, { ...about, tier });
    setMedal({ tier, topPercentile });
  };

  /** The leaderboard with the share screen on top, so that closing that leads back to it. */
  const openRecord = () => {
    const board = { name: 'GlobalLeaderboard', params: { quizSubjectId, backBehavior: 'closeMusicQuiz' } };
    const sharing = { name: 'MusicQuizShare', params: { quizSubjectId, isNewRecord: true } };
    navigation.dispatch(CommonActions.reset({ index: 1, routes: [board, sharing] }));
  };

  const storeResult = async () => {
    if (profileId === undefined) return;
    try {
      const completedAt = new Date().toISOString();
      await store({ input: { completedAt, profileId, timeSpentMilliseconds, quizId: quiz.quizId, score } });
      LoggerService.info('Quiz result saved successfully');
      if (isWorldCup) {
        await revealMedal();
      } else {
        void queryClient.invalidateQueries({ queryKey: bestResultsKey });
        if (isNewRecord) {
          await wait(CALCULATION_MS);
          if (!hasLeft()) openRecord();
          return;
        }
      }
    } catch (error) {
      LoggerService.error('Error saving quiz result', { error });
      setIsNotStored(true);
    } finally {
      invalidateResults(profileId);
      invalidateProfile(profileId);
    }
    setIsStoring(false);
  };
  const storeOnce = useEffectEvent(() => void storeResult());
  useEffect(() => queueMicrotask(() => storeOnce()), []);

  return {
    kind,
    isStoringQuizResult,
    /** The result exists only on this phone. */
    isNotStored,
    storeAgain() {
      setIsNotStored(false);
      if (isNewRecord || isWorldCup) setIsStoring(true);
      void storeResult();
    },
    worldCupMedal: medal,
    navigateToLeaderboard() {
      const params = { quizSubjectId, backBehavior: 'closeMusicQuiz' };
      navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'GlobalLeaderboard', params }] }));
    },
    navigateToBestResult() {
      Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_PLAY_AGAIN_CLICKED, about);
      navigateToMusicQuizSubject({ quizSubjectId, name, picture, colour }, 'replace');
    },
    onShareNow() {
      Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_SHARE_CLICKED, { ...about, tier: medal?.tier });
      setMedal(null);
      navigation.navigate('MusicQuizShare', { quizSubjectId, isNewRecord });
    },
    onCloseWorldCupMedal: () => setMedal(null),
  };
}
