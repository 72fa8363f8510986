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

/** Whoever asked was asked back, and has given it up: like the end of a session, it is nothing to tell. */
export class GivenUpError extends SessionEndedError {}

export function assertSession(session: number) {
  if (!isCurrentSession(session)) throw new SessionEndedError();
}
