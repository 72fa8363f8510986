import { randomUUID } from 'expo-crypto';
import { atom } from 'jotai';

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
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { atomsByKey } from '#/core/storage/atomsByKey';
import { reportFailure, withdrawFailure } from '#/services/toast/reportFailure';
import { UserIdAtom } from '#/states/User/userAtoms';
import { answerWithin } from '#/utils/answerWithin';
import { drop, isKept, keep, type Keep, type Kept } from './kept';
import { claimRequestId, isUnanswered, releaseRequestId } from './requestIds';
import { sendAgainNow, waitToSendAgain } from './waitToSendAgain';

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
   * Nothing differs when it is done twice, as following somebody: after lost answers it is sent again by itself, for a
   * few seconds. What costs, or makes something new, waits until somebody asks for it again.
   */
  isRepeatable?: boolean;
  /** Sends all that is shown by then: those that wait for an earlier one go together. */
  sendsAll?: boolean;
  /** It costs something: asked for again while it is on its way, it is the same one. */
  isOnce?: boolean;
  /**
   * Waits on the phone, and is sent until it has been answered: ever less often, and also after a restart, if
   * `useSendKept` knows its kind.
   */
  keep?: Keep;
  /**
   * After a lost answer: what it would have been, or nothing if the change wasn't made. It rejects as long as nobody can
   * tell, and is then asked again.
   */
  findOut?(request: RequestOptions): Promise<Answer | undefined>;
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
  last?: { name: string; done: Promise<unknown> };
  /** Nobody knows whether the one on its way was made. */
  isUnclear?: boolean;
  refresh?(isUncertain: boolean): unknown;
  isUncertain: boolean;
}

let queues = new Map<string, Queue>();
/** Those that show as done, but aren't known to be. Each resolves to whether it was made. */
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

const nameOf = ({ of, input }: Pick<Change<unknown>, 'of' | 'input'>) =>
  `${AppAtomStore.get(UserIdAtom)} ${of} ${JSON.stringify(input)}`;

/** The same was sent a short while ago, and nobody knows what became of it. */
export const isInDoubt = (what: Pick<Change<unknown>, 'of' | 'input'>) => isUnanswered(nameOf(what));

/** Short drops of the connection are over by then. */
const REPEAT_FOR_MS = 3000;

async function askUntilAnswered<Answer>(ask: () => Promise<Answer>, isWanted: (error: unknown) => boolean) {
  for (let triedBefore = 0; ;) {
    try {
      return await ask();
    } catch (error) {
      if (isFinalRefusal(error) || !isWanted(error)) throw error;
      // What failed without a connection says nothing of the new one.
      triedBefore = (await waitToSendAgain(triedBefore)) ? 0 : triedBefore + 1;
    }
  }
}

async function sendOnce<Answer>(what: Change<Answer>, session: number, queue: Queue, kept?: Kept) {
  // It may have waited for others until somebody else had signed in.
  assertSession(session);
  const { isRepeatable, findOut } = what;
  const name = nameOf(what);
  const requestId = kept?.requestId ?? what.requestId ?? (isRepeatable ? randomUUID() : claimRequestId(name));
  const send = () => what.send({ requestId, session });
  // Its owner may have left, or given it up.
  if (kept) return askUntilAnswered(send, () => isCurrentSession(session) && isKept(kept));

  const repeatUntil = Date.now() + REPEAT_FOR_MS;
  const stayUnclear = () => {
    queue.isUnclear = true;
    tellUnderWay();
    return isCurrentSession(session);
  };
  try {
    const answer = await send().catch(async (error) => {
      if (isRepeatable && !isAnswer(error))
        return askUntilAnswered(send, (reason) => !isAnswer(reason) && Date.now() < repeatUntil);
      if (!findOut || isFinalRefusal(error)) throw error;
      const found = await askUntilAnswered(() => findOut({ session }), stayUnclear);
      if (found === undefined) throw error;
      return found;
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
  const kept = what.keep && keep(what.keep);
  const session = currentSession();
  const record = `[Change] ${of} failed`;
  withdrawFailure(record);
  const shown = showChange(show);
  const own = queues;
  const queue: Queue = own.get(of) ?? { end: Promise.resolve(), isUncertain: false };
  own.set(of, queue);
  tellUnderWay();
  queue.refresh = what.refresh ?? queue.refresh;
  const takeTurn = () => {
    queue.waiting = undefined;
    return sendOnce(what, session, queue, kept);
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
    if (kept) drop(kept);
    shown.keep();
    return answer;
  } catch (reason) {
    if (kept && isFinalRefusal(reason)) drop(kept);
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
  if ((what.isOnce || what.keep) && last?.name === name) {
    sendAgainNow();
    return last.done as Promise<Answer>;
  }
  const done = run(what);
  queues.get(what.of)!.last = { name, done };
  // Whoever has nothing more to do after a failure needn't catch it.
  done.catch(() => {});
  return done;
}
