import { onlineManager } from '@tanstack/react-query';
import { randomUUID } from 'expo-crypto';
import { atom } from 'jotai';

import { asUnmade, hasReason, isAnswer, isFinalRefusal, isUnmade } from '#/api/oblune/oblune-client/errors';
import { obluneFetch, type RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import type { GraphqlDocument } from '#/api/oblune/oblune-client/ObluneClient';
import { LoggerService } from '#/core/logger/LoggerService';
import { showChange, type CachePatch } from '#/core/query/showChange';
import { registerReset } from '#/core/resets/sessionResets';
import {
  assertSession,
  currentSession,
  isCurrentSession,
  isUntold,
  PerhapsMadeError,
  SessionEndedError,
} from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { atomsByKey } from '#/core/storage/atomsByKey';
import { reportFailure, withdrawFailure } from '#/services/toast/reportFailure';
import { answerWithin } from '#/utils/answerWithin';
import { askUntilAnswered } from '#/utils/askUntilAnswered';
import { drop, isKept, keep, noteSending, type Keep, type Kept } from './kept';
import { repeatsChanges } from './repeatsChanges';
import { beginTry, findDoubt, nameOf, settleDoubt, type Try } from './tries';
import { sendAgainNow, waitToSendAgain } from './waitToSendAgain';

type Keys<Union> = Union extends unknown ? keyof Union : never;
type OneOf<Union, All extends PropertyKey = Keys<Union>> = Union extends unknown
  ? Union & { [Other in Exclude<All, keyof Union>]?: never }
  : never;

interface FindsOut<Answer> {
  /**
   * Asks what the answer would have been, of a change first sent at `since`: nothing if it wasn't made. It rejects as long
   * as nobody can tell.
   */
  findOut?(request: RequestOptions, since: number): Promise<Answer | undefined>;
}

/** What may be done when no answer comes. */
type WayOfSending<Answer> = OneOf<
  /**
   * It makes something new: sent again by itself, for a few seconds, if the backend `repeatsChanges`. The same again, soon
   * after, is the same change and not a second one; that of a text holds as long as it stands in its form, the `draft`.
   * Where the backend would make it twice, whoever asks for the same again is asked first, unless `findOut` knows better.
   */
  | (FindsOut<Answer> & { draft?: string })
  /** Nothing differs when it is done twice, as following somebody: always sent again likewise, but each press is a new one. */
  | { isRepeatable: true }
  /** It waits on the phone elsewhere, under its own id, until it has been sent. */
  | { waiting: Pick<Keep, 'kind' | 'id'> }
  /**
   * Only sent by a press, since it costs something, or since nothing tells the backend that it comes again. `paysFor` names
   * what is paid for: whoever may have paid for the same is asked first, whatever else they have changed, unless that can only
   * be paid once (`paysOnce`), as with a reward.
   */
  | (FindsOut<Answer> & { onlyByPress: true; paysFor?: string; paysOnce?: boolean; draft?: string })
  /** Waits on the phone, and is sent until it has been answered: ever less often, and also after a restart. */
  | { keep: Keep }
>;

export type Change<Answer> = WayOfSending<Answer> & {
  /** What is changed, as "follow 7". Changes of one thing are sent in the order in which they were made. */
  of: string;
  /** What is asked for. So nothing belongs to it that the change itself alters, as a price that is only due the second time. */
  input: object;
  /** Hands `request` to each of its requests, which binds them to the session in which the change was made. */
  send(request: RequestOptions): Promise<Answer>;
  /** Shown at once, and taken back when it fails. */
  show?: CachePatch[];
  /**
   * Reads again what depends on it, also after a failure. It is told whether nobody knows if the change was made, since
   * only the answer may have been lost.
   */
  refresh?(isUncertain: boolean): unknown;
  /** Whoever has gone on is never asked about an earlier try, but told that this one has failed (`rememberPlace`). */
  isStillThere?(): boolean;
  /** What the person is told when it fails; null when what is seen says enough. */
  failure?: string | null | ((error: unknown) => string | null | undefined);
};

/** The input and the request of a change that is a single operation. */
export const operation = <Answer, Variables extends object>(
  document: GraphqlDocument<Answer, Variables>,
  variables: Variables,
  options?: Pick<RequestOptions, 'timeout' | 'headers'>,
) => ({
  // What undoes a change often takes the same variables.
  input: { operation: document.toString(), variables },
  send: (request: RequestOptions) =>
    obluneFetch<Answer, Variables>(document, variables, { ...options, ...request })(),
});

/** The changes of one thing. */
interface Queue {
  /** How many are under way, with those of which is asked whether to make them again. */
  count: number;
  /** Settles once the last one has been answered. */
  end: Promise<unknown>;
  last?: { name: string; done: Promise<unknown> };
  /** Nobody knows whether the one on its way was made. */
  isUnclear?: boolean;
  refresh?(isUncertain: boolean): unknown;
  isUncertain: boolean;
}

let queues = new Map<string, Queue>();
/** Those that show as done, aren't known to be, and wait nowhere else. Each resolves to whether it was made. */
let shownOnly = new Set<Promise<boolean>>();
const UnderWayAtom = atom<ReadonlyMap<string, 'sending' | 'unclear'>>(new Map());

function tellUnderWay() {
  const all = [...queues].map(([of, { isUnclear }]) => [of, isUnclear ? 'unclear' : 'sending'] as const);
  AppAtomStore.set(UnderWayAtom, new Map(all));
}

/** How the changes of one thing stand, for screens that come back to it. */
export const underWayAtom = atomsByKey((of: string) => atom((get) => get(UnderWayAtom).get(of)));

registerReset('queries', () => {
  queues = new Map();
  shownOnly = new Set();
  tellUnderWay();
});

/** Waits a while for all that is on its way. Resolves to whether everything that shows as done has been made. */
export async function areChangesMade(patienceMs: number) {
  sendAgainNow();
  let hasFailed = false;
  for (const outcome of shownOnly) void outcome.then((isMade) => (hasFailed ||= !isMade));
  await answerWithin(patienceMs, Promise.all([...queues.values()].map(({ end }) => end)));
  return !hasFailed && shownOnly.size === 0;
}

const recordOf = ({ of }: Pick<Change<unknown>, 'of'>) => `[Change] ${of} failed`;

/** Short drops of the connection are over by then. */
const REPEAT_FOR_MS = 3000;

/** How long to look for it: the backend may still be at it when the connection has dropped. */
const SETTLED_AFTER_MS = 10_000;

async function repeat<Answer>(send: () => Promise<Answer>, since: number, failure: unknown) {
  let isPerhapsMade = !isUnmade(failure);
  const isWorthwhile = (error: unknown) => {
    isPerhapsMade ||= !isUnmade(error);
    return !isAnswer(error) && Date.now() - since < REPEAT_FOR_MS;
  };
  try {
    return await askUntilAnswered(send, isWorthwhile, waitToSendAgain);
  } catch (error) {
    // What was made already can't be made again, as a deletion: an earlier request may have done it.
    const isBare = isFinalRefusal(error) && !hasReason(error);
    throw isPerhapsMade && isBare && !repeatsChanges() ? new PerhapsMadeError() : error;
  }
}

/** What the answer would have been. Rejects with the failure if the change wasn't made. */
async function findAnswer<Answer>(
  { findOut, onlyByPress }: Change<Answer>,
  own: Try,
  failure: unknown,
  session: number,
  queue: Queue,
) {
  const failedAt = Date.now();
  const isSettled = () => Date.now() - failedAt >= SETTLED_AFTER_MS;
  const ask = async () => {
    const found = await findOut!({ session }, own.at);
    if (found === undefined && !isAnswer(failure) && !isSettled()) throw failure;
    return found;
  };
  const stayUnclear = (error: unknown) => {
    queue.isUnclear = true;
    tellUnderWay();
    // Only what may have been paid is worth waiting for a connection.
    return !isFinalRefusal(error) && isCurrentSession(session) && (onlyByPress || !isSettled());
  };
  const found = await askUntilAnswered(ask, stayUnclear, waitToSendAgain);
  if (found !== undefined) {
    own.succeed();
    return found;
  }
  // Once it has answered, the backend has finished with it.
  if (isAnswer(failure)) own.fail(asUnmade(failure));
  throw failure;
}

async function sendOnce<Answer>(what: Change<Answer>, session: number, queue: Queue, kept?: Kept) {
  const ownId = kept?.requestId ?? what.waiting?.id ?? (what.isRepeatable && randomUUID());
  const sentAt = Date.now();
  let latest: Try | undefined;
  const send = async () => {
    // It may have waited until somebody else had signed in.
    assertSession(session);
    const wasOnline = onlineManager.isOnline();
    const takeBack = what.waiting && noteSending(what.waiting);
    latest = ownId ? undefined : beginTry(what, latest?.requestId);
    try {
      const answer = await what.send({ requestId: ownId || latest!.requestId, session });
      latest?.succeed();
      return answer;
    } catch (reason) {
      const hasLeft = wasOnline || onlineManager.isOnline() || isAnswer(reason);
      const error = hasLeft ? reason : asUnmade(reason);
      if (isUnmade(error)) takeBack?.();
      latest?.fail(error);
      throw error;
    }
  };

  // Its owner may have left, or given it up.
  const isWanted = (error: unknown) => !isFinalRefusal(error) && isCurrentSession(session) && isKept(kept!);
  if (kept) return askUntilAnswered(send, isWanted, waitToSendAgain);

  const isRepeated = what.isRepeatable || (!what.onlyByPress && repeatsChanges());
  return send().catch((error) => {
    if (isRepeated && !isAnswer(error)) return repeat(send, sentAt, error);
    if (isRepeated || !what.findOut || !latest || isUnmade(error)) throw error;
    return findAnswer(what, latest, error, session, queue);
  });
}

/** It has no say in whether the change was made. */
async function refreshAfter({ refresh, isUncertain }: Queue) {
  try {
    await refresh?.(isUncertain);
  } catch (error) {
    LoggerService.warn('[Change] What depends on it could not be read again', { error });
  }
}

async function make<Answer>(what: Change<Answer>, session: number, queue: Queue): Promise<Answer> {
  const { show = [] } = what;
  const kept = what.keep && keep(what.keep);
  const shown = showChange(show);
  queue.refresh = what.refresh ?? queue.refresh;
  const answering = queue.end.then(() => sendOnce(what, session, queue, kept));
  const settled = answering.then(
    () => true,
    () => false,
  );
  queue.end = settled;
  if (show.length > 0 && !kept && !what.waiting) shownOnly.add(settled);
  try {
    const answer = await answering;
    if (kept) drop(kept);
    shown.keep();
    return answer;
  } catch (reason) {
    if (kept && (isFinalRefusal(reason) || !isKept(kept))) drop(kept);
    if (reason instanceof PerhapsMadeError) shown.keep();
    else shown.takeBack();
    queue.isUncertain ||= !isFinalRefusal(reason);
    throw reason;
  } finally {
    shownOnly.delete(settled);
  }
}

async function run<Answer>(what: Change<Answer>): Promise<Answer> {
  const { of } = what;
  withdrawFailure(recordOf(what));
  const session = currentSession();
  const own = queues;
  const queue: Queue = own.get(of) ?? { count: 0, end: Promise.resolve(), isUncertain: false };
  own.set(of, queue);
  queue.count++;
  tellUnderWay();
  try {
    const found = findDoubt(what) && (await settleDoubt(what, session, queue.end));
    return await make(found === undefined ? what : { ...what, send: async () => found }, session, queue);
  } catch (reason) {
    const error = isCurrentSession(session) ? reason : new SessionEndedError();
    if (!isUntold(error)) {
      const text = typeof what.failure === 'function' ? what.failure(error) : what.failure;
      reportFailure(recordOf(what), { error }, text);
    }
    throw error;
  } finally {
    // The last of several refreshes: an earlier answer must not undo what a later press already shows.
    if (--queue.count === 0) {
      own.delete(of);
      if (own === queues) {
        tellUnderWay();
        void refreshAfter(queue);
      }
    }
  }
}

/** The one way to change what the backend holds. Rejects when it failed; the person has been told by then. */
export function change<Answer>(what: Change<Answer>): Promise<Answer> {
  const name = nameOf(what);
  const last = queues.get(what.of)?.last;
  if (!what.isRepeatable && last?.name === name) {
    sendAgainNow();
    return last.done as Promise<Answer>;
  }
  const done = run(what);
  const queue = queues.get(what.of)!;
  queue.last = { name, done };
  const forget = () => {
    if (queue.last?.done === done) queue.last = undefined;
  };
  // Whoever has nothing more to do after a failure needn't catch it.
  done.then(forget, forget);
  return done;
}
