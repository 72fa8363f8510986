import { randomUUID } from 'expo-crypto';

import { GraphqlRequestError, isObluneHttpError, SessionEndedError } from '#/api/oblune/oblune-client/errors';
import type { RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { showChange, type CachePatch } from '#/core/query/showChange';
import { registerReset } from '#/core/resets/sessionResets';
import { reportFailure } from '#/services/toast/reportFailure';

export interface Change<Answer> {
  /** What is changed, as "follow 7". Changes of one thing are sent in the order in which they were made. */
  of: string;
  /** What is sent. The same again, after a lost answer, is the same change and not a second one. */
  input: object;
  /** Hands `request` to each of its requests. */
  send(request: RequestOptions): Promise<Answer>;
  show?: CachePatch[];
  /** Reads again what depends on it, also after a failure: only the answer may have been lost. */
  refresh?(): unknown;
  /** What the person is told; null when what is seen says enough. */
  failure?: ((error: unknown) => string | null) | null;
}

interface Sent {
  input: string;
  requestId: string;
}

const begin = () => ({ unanswered: new Map<string, Sent>(), last: new Map<string, Promise<unknown>>() });
let session = begin();
registerReset('queries', () => (session = begin()));

const isAnswer = (error: unknown) =>
  isObluneHttpError(error) || error instanceof GraphqlRequestError || error instanceof SessionEndedError;

async function sendOnce<Answer>({ of, input, send }: Change<Answer>, own: typeof session, inSession: number) {
  // It may have waited for others until somebody else had signed in.
  ObluneClient.assertSession(inSession);
  const text = JSON.stringify(input);
  const known = own.unanswered.get(of);
  const sent = known?.input === text ? known : { input: text, requestId: randomUUID() };
  own.unanswered.set(of, sent);
  const request = { requestId: sent.requestId, session: inSession };
  try {
    // Whoever asks again under the same id hears what came of the first time.
    const answer = await send(request).catch((error) => {
      if (isAnswer(error)) throw error;
      return send(request);
    });
    own.unanswered.delete(of);
    return answer;
  } catch (error) {
    if (isAnswer(error)) own.unanswered.delete(of);
    throw error;
  }
}

/** The one way to change what the backend holds. Rejects when it failed; the person has been told by then. */
export async function change<Answer>(what: Change<Answer>): Promise<Answer> {
  const own = session;
  const inSession = ObluneClient.session;
  const shown = showChange(what.show ?? []);
  const before = own.last.get(what.of);
  const run = (before ?? Promise.resolve()).then(() => sendOnce(what, own, inSession));
  const settled = run.catch(() => undefined);
  own.last.set(what.of, settled);
  try {
    const answer = await run;
    shown.keep();
    return answer;
  } catch (error) {
    shown.takeBack();
    const text = what.failure === null ? null : what.failure?.(error);
    if (text !== null) reportFailure(`[Change] ${what.of} failed`, { error }, text);
    throw error;
  } finally {
    // The last of several refreshes: an earlier answer must not undo what a later press already shows.
    if (own.last.get(what.of) === settled) {
      own.last.delete(what.of);
      if (own === session) what.refresh?.();
    }
  }
}
