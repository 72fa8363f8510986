import { useAtomValue, useSetAtom } from 'jotai';

import { InviteFriendsGateContext } from '#/api/oblune/graphql/generated';
import { useInviteFriendsGate } from '#/hooks/invite-friends/useInviteFriendsGate';
import {
  addAttempt,
  bringUpToDate,
  QuizLivesAtom,
  RemainingQuizLivesAtom,
} from '#/states/MusicQuiz/quizLives';

const DEFAULT_REQUIRED_INVITES = 2;

export function useQuizLives() {
  const setLives = useSetAtom(QuizLivesAtom);
  const { attemptsRemaining, nextLifeAt } = useAtomValue(RemainingQuizLivesAtom);
  return {
    attemptsRemaining,
    nextLifeAt,
    recordAttempt: () => setLives((current) => addAttempt(current, Date.now())),
    /** Gives the lives back if their window is over. */
    refresh: () => setLives((current) => bringUpToDate(current, Date.now())),
  };
}

/** Without lives nobody plays, unless enough invited friends have joined. */
export function useQuizLivesLock() {
  const { attemptsRemaining, nextLifeAt, refresh: refreshLives } = useQuizLives();
  const { gate, met, currentInvites, isLoading, refetch } = useInviteFriendsGate(
    InviteFriendsGateContext.MusicQuizLives,
  );
  return {
    isLocked: !met && attemptsRemaining <= 0,
    attemptsRemaining,
    nextLifeAt,
    requiredInvites: gate?.requiredInvites ?? DEFAULT_REQUIRED_INVITES,
    currentInvites,
    isLoading,
    refresh: refetch,
    refreshLives,
  };
}
