import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';

import { StoreQuizResultDocument, type QuizResultInput } from '#/api/oblune/graphql/generated';
import { isRefusal } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { SessionEndedError } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { withRetry } from '#/core/withRetry';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import {
  useInvalidateGetPaginatedPublicProfileQuizResults,
  useInvalidatePublicProfile,
} from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change } from '#/services/changes/change';
import { UnsentQuizResultsAtom } from '#/states/MusicQuiz/unsentQuizResults';

const RETRIES = 5;
const RETRY_AFTER_MS = 1000;
const SEND_AGAIN_AFTER_MS = 60_000;

const DEPENDENT = [
  'GetQuizSubjectBestResults',
  'GetQuizSubjectGlobalLeaderboard',
  'GetQuizSubjectLocalLeaderboard',
];

/** By quiz: the summary and the app may both want to send a result. */
const underWay = new Map<number, Promise<unknown>>();

const keep = (result: QuizResultInput) =>
  AppAtomStore.set(UnsentQuizResultsAtom, (all) => [
    ...all.filter(({ quizId }) => quizId !== result.quizId),
    result,
  ]);

const drop = (result: QuizResultInput) =>
  AppAtomStore.set(UnsentQuizResultsAtom, (all) => all.filter(({ quizId }) => quizId !== result.quizId));

/** Stores the result of a game. It stays on the phone until the backend has taken or refused it. */
export function useStoreQuizResult() {
  const invalidateResults = useInvalidateGetPaginatedPublicProfileQuizResults();
  const invalidateProfile = useInvalidatePublicProfile();

  const send = async (result: QuizResultInput) => {
    try {
      await change({
        of: `quiz ${result.quizId}`,
        input: result,
        send: (request) =>
          withRetry(obluneFetch(StoreQuizResultDocument, { input: result }, request), {
            retries: RETRIES,
            initialDelay: RETRY_AFTER_MS,
            backoffFactor: 1,
            isWorthwhile: (error) => !isRefusal(error) && !(error instanceof SessionEndedError),
          }),
        refresh() {
          for (const name of DEPENDENT) void queryClient.invalidateQueries({ queryKey: operationKey(name) });
          invalidateResults(result.profileId);
          invalidateProfile(result.profileId);
        },
        failure: null,
      });
      drop(result);
      LoggerService.info('Quiz result saved successfully');
    } catch (error) {
      if (isRefusal(error)) drop(result);
      LoggerService.error('Error saving quiz result', { error });
      throw error;
    } finally {
      underWay.delete(result.quizId);
    }
  };

  return (result: QuizResultInput) => {
    const known = underWay.get(result.quizId);
    if (known) return known;
    keep(result);
    const sending = send(result);
    underWay.set(result.quizId, sending);
    return sending;
  };
}

/** Sends the active profile's results that couldn't be stored when they were played. */
export function useSendQuizResults() {
  const profileId = useActiveProfileId();
  const results = useAtomValue(UnsentQuizResultsAtom).filter((result) => result.profileId === profileId);
  const store = useStoreQuizResult();
  const { isOfflineMode } = useOfflineMode();
  const sendAll = useEffectEvent(() => results.forEach((result) => void store(result).catch(() => {})));

  const isDue = results.length > 0 && !isOfflineMode;
  useEffect(() => {
    if (!isDue) return;
    sendAll();
    const timer = setInterval(sendAll, SEND_AGAIN_AFTER_MS);
    return () => clearInterval(timer);
  }, [isDue, profileId]);
}
