import { randomUUID } from 'expo-crypto';

import { isAnswer, isFinalRefusal } from '#/api/oblune/oblune-client/errors';
import { obluneFetch, type RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import type { GraphqlDocument } from '#/api/oblune/oblune-client/ObluneClient';
import { LoggerService } from '#/core/logger/LoggerService';
import { showChange, type CachePatch } from '#/core/query/showChange';
import { registerReset } from '#/core/resets/sessionResets';
import {
  assertSession,
  currentSession,
  isCurrentSession,
  SessionEndedError,
} from '#/core/session/currentSession';
import { reportFailure, withdrawFailure } from '#/services/toast/reportFailure';
import { wait } from '#/utils/wait';
import { claimRequestId, isUnanswered, releaseRequestId } from './requestIds';

export interface Change<Answer> {
  /** What is changed, as "follow 7". Changes of one thing are sent in the order in which they were made. */
  of: string;
  /**
   * What is asked for. The same again, soon after a lost answer, is the same change and not a second one. So nothing
   * belongs to it that the change itself alters, as a price that is only due the second time.
   */
  input: object;
  /** Hands `request` to each of its requests, which binds them to the session in which the change was made. */
  send(request: RequestOptions): Promise<Answer>;
  /**
   * Nothing differs when it is done twice, as following somebody: after a lost answer it is sent again by itself.
   * What costs, or makes something new, waits until somebody asks for it again.
   */
  isRepeatable?: boolean;
  /** Sends all that is shown by then: those that wait for an earlier one go together. */
  sendsAll?: boolean;
  /** Is paid for only once, also when the app is closed before the answer comes. */
  outlivesApp?: boolean;
  /** Of something that waits on the phone, and keeps its id there until it has been sent. */
  requestId?: string;
  /** Shown at once, and taken back when it fails. */
  show?: CachePatch[];
  /**
   * Reads again what depends on it, also after a failure. It is told whether nobody knows if the change was made, since
   * only the answer may have been lost.
   */
  refresh?(isUncertain: boolean): unknown;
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

/** The changes of one thing. */
interface Queue {
  /** Settles once the last one has been answered. */
  end: Promise<unknown>;
  /** The last one, as long as it waits and sends all. */
  waiting?: Promise<unknown>;
  refresh?(isUncertain: boolean): unknown;
  isUncertain: boolean;
}

let queues = new Map<string, Queue>();
/** Those that show as done, but aren't known to be. Each resolves to whether it was made. */
let shownOnly = new Set<Promise<boolean>>();
registerReset('queries', () => {
  queues = new Map();
  shownOnly = new Set();
});

/** Resolves to whether all that shows as done has been made; to false when that isn't known in time. */
export const areChangesMade = (patienceMs: number) =>
  Promise.race([
    Promise.all(shownOnly).then((outcomes) => outcomes.every(Boolean)),
    wait(patienceMs).then(() => false),
  ]);

const nameOf = ({ of, input }: Pick<Change<unknown>, 'of' | 'input'>) => `${of} ${JSON.stringify(input)}`;

/** The same was sent a short while ago, and nobody knows what became of it. */
export const isInDoubt = (what: Pick<Change<unknown>, 'of' | 'input'>) => isUnanswered(nameOf(what));

/** Its outcome has been found out in another way: the same again is another change. */
export const endDoubt = (what: Pick<Change<unknown>, 'of' | 'input'>) => releaseRequestId(nameOf(what));

async function sendOnce<Answer>(what: Change<Answer>, session: number) {
  // It may have waited for others until somebody else had signed in.
  assertSession(session);
  const { send, isRepeatable, outlivesApp } = what;
  const name = nameOf(what);
  const requestId = what.requestId ?? (isRepeatable ? randomUUID() : claimRequestId(name, outlivesApp));
  const request = { requestId, session };
  try {
    const answer = await send(request).catch((error) => {
      if (!isRepeatable || isAnswer(error)) throw error;
      return send(request);
    });
    releaseRequestId(name, requestId);
    return answer;
  } catch (error) {
    if (isFinalRefusal(error)) releaseRequestId(name, requestId);
    throw error;
  }
}

/** It has no say in whether the change was made. */
async function refreshAfter({ refresh, isUncertain }: Queue) {
  try {
    await refresh?.(isUncertain);
  } catch (error) {
    LoggerService.warn('[Change] What depends on it could not be read again', { error });
  }
}

async function run<Answer>(what: Change<Answer>): Promise<Answer> {
  const { of, show = [], sendsAll } = what;
  const session = currentSession();
  const record = `[Change] ${of} failed`;
  withdrawFailure(record);
  const shown = showChange(show);
  const own = queues;
  const queue: Queue = own.get(of) ?? { end: Promise.resolve(), isUncertain: false };
  own.set(of, queue);
  queue.refresh = what.refresh ?? queue.refresh;
  const takeTurn = () => {
    queue.waiting = undefined;
    return sendOnce(what, session);
  };
  const answering = ((sendsAll && queue.waiting) || queue.end.then(takeTurn)) as Promise<Answer>;
  const settled = answering.then(
    () => true,
    () => false,
  );
  queue.waiting = sendsAll ? answering : undefined;
  queue.end = settled;
  if (show.length > 0) shownOnly.add(settled);
  try {
    const answer = await answering;
    shown.keep();
    return answer;
  } catch (reason) {
    shown.takeBack();
    queue.isUncertain ||= !isFinalRefusal(reason);
    const error = isCurrentSession(session) ? reason : new SessionEndedError();
    const text = typeof what.failure === 'function' ? what.failure(error) : what.failure;
    reportFailure(record, { error }, text);
    throw error;
  } finally {
    shownOnly.delete(settled);
    // The last of several refreshes: an earlier answer must not undo what a later press already shows.
    if (queue.end === settled) {
      own.delete(of);
      if (own === queues) void refreshAfter(queue);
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
