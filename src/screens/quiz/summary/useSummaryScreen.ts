import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  GetQuizSubjectBestResultsDocument,
  useGetQuizSubjectBestResultsQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { storeQuizResult } from '#/services/quiz/storeQuizResult';
import { answerWithin } from '#/utils/answerWithin';
import { wait } from '#/utils/wait';
import type { QuizScreenProps } from '../quizRoutes';
import { subjectActions } from '../subjectActions';
import { useHasLeft } from '../useHasLeft';
import { isWorldCupQuiz } from '../world-cup/worldCupRules';
import { judgeResult } from './resultKind';
import { CALCULATION_MS, useWorldCupMedal } from './useWorldCupMedal';

/** Nobody can leave meanwhile. What takes longer goes on by itself. */
const PATIENCE_MS = 6000;

export function useSummaryScreen({ route, navigation }: QuizScreenProps<'Summary'>) {
  const { quiz, subject, globalBestResult, score, timeSpentMilliseconds } = route.params;
  const { quizId } = quiz;
  const { quizSubjectId, quizSubjectKey } = subject;
  const profileId = useActiveProfileId();
  const kind = judgeResult({ score, timeSpentMilliseconds }, globalBestResult);
  const isNewRecord = kind === 'newRecord';
  const isWorldCupFlow = isWorldCupQuiz(quizSubjectKey);

  const [completedAt] = useState(() => new Date().toISOString());
  const [isStoringQuizResult, setIsStoring] = useState(
    profileId !== undefined && (isNewRecord || isWorldCupFlow),
  );
  const [trouble, setTrouble] = useState<'unsent' | 'refused' | null>(null);
  const { medal, revealMedal, dismissMedal, shareMedal } = useWorldCupMedal({
    subject,
    isWorldCupFlow,
    isNewRecord,
    navigation,
  });
  const hasLeft = useHasLeft();
  const board = { name: 'GlobalLeaderboard', params: { quizSubjectId, backBehavior: 'closeMusicQuiz' } };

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
    const sharing = { name: 'MusicQuizShare', params: { quizSubjectId, isNewRecord: true } };
    navigation.dispatch(CommonActions.reset({ index: 1, routes: [board, sharing] }));
  };

  /** What was the best result until now must not be shared as the new record. */
  const readRecord = async (variables: { quizSubjectId: number; profileId: number }) => {
    const queryKey = useGetQuizSubjectBestResultsQuery.getKey(variables);
    queryClient.removeQueries({ queryKey });
    void queryClient.prefetchQuery({
      queryKey,
      queryFn: obluneFetch(GetQuizSubjectBestResultsDocument, variables),
    });
    await wait(CALCULATION_MS);
  };

  const newest = useRef<unknown>(null);
  const storeResult = async () => {
    if (profileId === undefined) return;
    const result = { completedAt, profileId, timeSpentMilliseconds, quizId, score };
    const stored = storeQuizResult(result).then(() => true);
    newest.current = stored;
    try {
      if (!(await answerWithin(PATIENCE_MS, stored))) {
        setTrouble('unsent');
        setIsStoring(false);
        await stored;
        // Another try leads on by itself.
        if (newest.current !== stored) return;
        setTrouble(null);
        if (!navigation.isFocused()) return;
      }
      if (isWorldCupFlow) {
        await revealMedal();
      } else if (isNewRecord) {
        await readRecord({ quizSubjectId, profileId });
        if (!hasLeft()) openRecord();
        return;
      }
    } catch {
      setTrouble('refused');
    }
    setIsStoring(false);
  };
  const storeOnce = useEffectEvent(() => void storeResult());
  useEffect(() => queueMicrotask(() => storeOnce()), []);

  return {
    kind,
    isStoringQuizResult,
    /** What has become of a result that exists only on this phone. */
    trouble,
    storeAgain() {
      setTrouble(null);
      if (isNewRecord || isWorldCupFlow) setIsStoring(true);
      void storeResult();
    },
    worldCupMedal: medal,
    navigateToLeaderboard: () => navigation.dispatch(CommonActions.reset({ index: 0, routes: [board] })),
    navigateToBestResult: () => subjectActions({ quizSubjectId, subject, navigation }).play('replace'),
    onShareNow: shareMedal,
    onCloseWorldCupMedal: dismissMedal,
  };
}
