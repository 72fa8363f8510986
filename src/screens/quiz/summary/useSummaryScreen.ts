import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import {
  useGetQuizSubjectBestResultsQuery,
  useStoreQuizResultMutation,
} from '#/api/oblune/graphql/generated';
import { isObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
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
import { isWorldCupQuiz } from '../world-cup/worldCupRules';
import { judgeResult } from './resultKind';
import { CALCULATION_MS, useWorldCupMedal } from './useWorldCupMedal';

const STORE_RETRIES = 5;
/** The person can't leave meanwhile. */
const RETRY_AFTER_MS = 1000;

export function useSummaryScreen({ route, navigation }: QuizScreenProps<'Summary'>) {
  const { quiz, subject, globalBestResult, score, timeSpentMilliseconds } = route.params;
  const { quizSubjectId, quizSubjectKey, name, picture, colour } = subject;
  const profileId = useActiveProfileId();
  const kind = judgeResult({ score, timeSpentMilliseconds }, globalBestResult);
  const isNewRecord = kind === 'newRecord';
  const isWorldCupFlow = isWorldCupQuiz(quizSubjectKey);

  const invalidateResults = useInvalidateGetPaginatedPublicProfileQuizResults();
  const invalidateProfile = useInvalidatePublicProfile();
  const { mutateAsync: store } = useStoreQuizResultMutation({
    // Once refused, a result would be refused again.
    retry: (failures, error) => failures < STORE_RETRIES && !isObluneHttpError(error),
    retryDelay: RETRY_AFTER_MS,
  });
  const [completedAt] = useState(() => new Date().toISOString());
  const [isStoringQuizResult, setIsStoring] = useState(
    profileId !== undefined && (isNewRecord || isWorldCupFlow),
  );
  const [isNotStored, setIsNotStored] = useState(false);
  const { medal, revealMedal, dismissMedal, shareMedal } = useWorldCupMedal({
    subject,
    isWorldCupFlow,
    isNewRecord,
    navigation,
  });
  const hasLeft = useHasLeft();

  /**
   * The leaderboard with the share screen on top, so that closing that leads back to it. What a link has opened
   * meanwhile stays in front until it is closed.
   */
  const openRecord = () => {
    if (!navigation.isFocused()) {
      const stopWaiting = navigation.addListener('focus', () => {
        stopWaiting();
        openRecord();
      });
      return;
    }
    const board = { name: 'GlobalLeaderboard', params: { quizSubjectId, backBehavior: 'closeMusicQuiz' } };
    const sharing = { name: 'MusicQuizShare', params: { quizSubjectId, isNewRecord: true } };
    navigation.dispatch(CommonActions.reset({ index: 1, routes: [board, sharing] }));
  };

  const storeResult = async () => {
    if (profileId === undefined) return;
    try {
      await store({ input: { completedAt, profileId, timeSpentMilliseconds, quizId: quiz.quizId, score } });
      LoggerService.info('Quiz result saved successfully');
      if (isWorldCupFlow) {
        await revealMedal();
      } else {
        const queryKey = useGetQuizSubjectBestResultsQuery.getKey({ quizSubjectId, profileId });
        void queryClient.invalidateQueries({ queryKey });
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
      if (isNewRecord || isWorldCupFlow) setIsStoring(true);
      void storeResult();
    },
    worldCupMedal: medal,
    navigateToLeaderboard() {
      const params = { quizSubjectId, backBehavior: 'closeMusicQuiz' };
      navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'GlobalLeaderboard', params }] }));
    },
    navigateToBestResult() {
      Analytics.trackEvent(
        AnalyticsEvent.MUSIC_QUIZ_PLAY_AGAIN_CLICKED,
        subjectProperties(quizSubjectId, subject),
      );
      navigateToMusicQuizSubject({ quizSubjectId, name, picture, colour }, 'replace');
    },
    onShareNow: shareMedal,
    onCloseWorldCupMedal: dismissMedal,
  };
}
