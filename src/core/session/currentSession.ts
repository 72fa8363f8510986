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

/** Whoever asked has given it up, or sees what has become of it. */
export class GivenUpError extends SessionEndedError {
  override name = 'GivenUpError';
  override message = 'It was given up';
}

/** There is nothing to tell of such a failure, also if somebody has put it into other words. */
export const isUntold = (error: unknown): boolean =>
  error instanceof SessionEndedError || (error instanceof Error && isUntold(error.cause));

export function assertSession(session: number) {
  if (!isCurrentSession(session)) throw new SessionEndedError();
}
