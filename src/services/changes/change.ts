import { randomUUID } from 'expo-crypto';

import { isAnswer, SessionEndedError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch, type RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import { ObluneClient, type GraphqlDocument } from '#/api/oblune/oblune-client/ObluneClient';
import { showChange, type CachePatch } from '#/core/query/showChange';
import { registerReset } from '#/core/resets/sessionResets';
import { reportFailure, withdrawFailure } from '#/services/toast/reportFailure';

export interface Change<Answer> {
  /** What is changed, as "follow 7". Changes of one thing are sent in the order in which they were made. */
  of: string;
  /**
   * What is sent. The same again, after a lost answer, is the same change and not a second one: whatever tells a
   * further purchase from a repeated one belongs to it.
   */
  input: object;
  /** Hands `request` to each of its requests, which binds them to the session in which the change was made. */
  send(request: RequestOptions): Promise<Answer>;
  /**
   * Nothing differs when it is done twice, as following somebody: after a lost answer it is sent again by itself.
   * What costs, or makes something new, waits until somebody asks for it again.
   */
  isRepeatable?: boolean;
  /** Shown at once, and taken back when it fails. */
  show?: CachePatch[];
  /** Reads again what depends on it, also after a failure: only the answer may have been lost. */
  refresh?(): unknown;
  /** What the person is told when it fails; null when what is seen says enough. */
  failure?: string | null | ((error: unknown) => string | null | undefined);
}

/** The input and the request of a change that is a single operation. */
export const operation = <Answer, Variables extends object>(
  document: GraphqlDocument<Answer, Variables>,
  variables: Variables,
  options?: Pick<RequestOptions, 'timeout'>,
) => ({
  // What undoes a change often takes the same variables.
  input: { operation: document.toString(), variables },
  send: (request: RequestOptions) =>
    obluneFetch<Answer, Variables>(document, variables, { ...options, ...request })(),
});

interface Sent {
  input: string;
  requestId: string;
}

const begin = () => ({ unanswered: new Map<string, Sent>(), last: new Map<string, Promise<unknown>>() });
let session = begin();
registerReset('queries', () => (session = begin()));

async function sendOnce<Answer>(
  { of, input, send, isRepeatable }: Change<Answer>,
  { unanswered }: typeof session,
  inSession: number,
) {
  // It may have waited for others until somebody else had signed in.
  ObluneClient.assertSession(inSession);
  const text = JSON.stringify(input);
  const known = unanswered.get(of);
  const sent = known?.input === text ? known : { input: text, requestId: randomUUID() };
  unanswered.set(of, sent);
  const request = { requestId: sent.requestId, session: inSession };
  try {
    const answer = await send(request).catch((error) => {
      if (!isRepeatable || isAnswer(error)) throw error;
      return send(request);
    });
    unanswered.delete(of);
    return answer;
  } catch (error) {
    if (isAnswer(error)) unanswered.delete(of);
    throw error;
  }
}

async function run<Answer>(what: Change<Answer>): Promise<Answer> {
  const own = session;
  const inSession = ObluneClient.session;
  const record = `[Change] ${what.of} failed`;
  withdrawFailure(record);
  const shown = showChange(what.show ?? []);
  const before = own.last.get(what.of) ?? Promise.resolve();
  const answering = before.then(() => sendOnce(what, own, inSession));
  const settled = answering.catch(() => undefined);
  own.last.set(what.of, settled);
  try {
    const answer = await answering;
    shown.keep();
    return answer;
  } catch (reason) {
    shown.takeBack();
    const error = inSession === ObluneClient.session ? reason : new SessionEndedError();
    const text = typeof what.failure === 'function' ? what.failure(error) : what.failure;
    reportFailure(record, { error }, text);
    throw error;
  } finally {
    // The last of several refreshes: an earlier answer must not undo what a later press already shows.
    if (own.last.get(what.of) === settled) {
      own.last.delete(what.of);
      if (own === session) what.refresh?.();
    }
  }
}

/** The one way to change what the backend holds. Rejects when it failed; the person has been told by then. */
export function change<Answer>(what: Change<Answer>) {
  const done = run(what);
  // Whoever has nothing more to do after a failure needn't catch it.
  done.catch(() => {});
  return done;
}
