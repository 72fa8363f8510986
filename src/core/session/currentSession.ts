import { atom } from 'jotai';

import { AppAtomStore } from '../storage/AppAtomStore';

/** Rises whenever a session ends, before anything of it is forgotten. */
export const SessionAtom = atom(0);

export const currentSession = () => AppAtomStore.get(SessionAtom);

/** Whether what began in a session may go on, and still concerns whoever uses the app. */
export const isCurrentSession = (session: number) => session === currentSession();

export const endCurrentSession = () => AppAtomStore.set(SessionAtom, currentSession() + 1);

/** Who asked has left: the answer is nobody's any more. */
export class SessionEndedError extends Error {
  constructor() {
    super('The session ended before its request was answered');
    this.name = 'SessionEndedError';
  }
}

/** Whoever asked has given it up: everything stays as it is. */
export class GivenUpError extends SessionEndedError {
  override name = 'GivenUpError';
  override message = 'It was given up';
}

/** It was refused the second time, and the first may have made it: it stays as it shows, without a word of success. */
export class PerhapsMadeError extends SessionEndedError {
  override name = 'PerhapsMadeError';
  override message = 'An earlier try may have made it';
}

/** Also if somebody has put it into other words. */
const comesFrom = (error: unknown, Cause: typeof SessionEndedError): boolean =>
  error instanceof Cause || (error instanceof Error && comesFrom(error.cause, Cause));

/** There is nothing to tell of such a failure. */
export const isUntold = (error: unknown) => comesFrom(error, SessionEndedError);

/** What closes or goes on after a success does so all the same if an earlier try may have made it. */
export function passPerhapsMade(error: unknown) {
  if (!comesFrom(error, PerhapsMadeError)) throw error;
}

export function assertSession(session: number) {
  if (!isCurrentSession(session)) throw new SessionEndedError();
}
