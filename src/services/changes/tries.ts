import { onlineManager } from '@tanstack/react-query';
import { randomUUID } from 'expo-crypto';

import { isFinalRefusal, isUnmade } from '#/api/oblune/oblune-client/errors';
import { assertSession, GivenUpError } from '#/core/session/currentSession';
import { getTranslation } from '#/localization/translator';
import { answerWithin } from '#/utils/answerWithin';
import type { Change } from './change';
import { confirmAgain } from './confirmAgain';
import { draftOf } from './draftOf';
import { drop, keep, keptOf, type Kept } from './kept';
import { repeatsChanges } from './repeatsChanges';

/** Whoever asks for the same later than this after a lost answer wants it once more. */
const SAME_FOR_MS = 5 * 60_000;

/** No request lives longer: what isn't there by then wasn't made. */
const LIVES_FOR_MS = 60_000;

/** How long somebody who asks again waits until the app has looked. */
const LOOKS_FOR_MS = 5000;

const kind = 'unanswered-change';
type Sent = Kept<typeof kind>;
type Named = Pick<Change<unknown>, 'of' | 'input'>;

export const nameOf = ({ of, input }: Named) => `${of} ${JSON.stringify(input)}`;

const isRecent = ({ body }: Sent) => Math.abs(Date.now() - body.at) < SAME_FOR_MS;

/** However late, sending a text that still stands in its form is another try. */
const isOpen = (one: Sent) =>
  isRecent(one) || keptOf('draft').some(({ requestId }) => requestId === one.body.draft);

/** The same that was sent before, if nobody knows what became of it. */
export const findUnanswered = (what: Named) =>
  keptOf(kind).find((one) => one.id === nameOf(what) && isOpen(one));

/** Notes that a change goes out now: under the id of the same before it, if nobody knows what became of that. */
export function beginTry(what: Named & { draft?: string; paysFor?: string }, ownId: string = randomUUID()) {
  const { draft, paysFor } = what;
  const earlier = findUnanswered(what);
  for (const one of keptOf(kind)) if (!isOpen(one)) drop(one);
  const at = Date.now();
  const text = keptOf('draft').find(({ id }) => id === draft)?.requestId;
  const body = { since: earlier?.body.since ?? at, at, draft: text, paysFor };
  const own = keep({ kind, id: nameOf(what), requestId: earlier?.requestId ?? ownId, body });
  return {
    requestId: own.requestId,
    at,
    succeed() {
      const isOver = (one: Sent) => one.id === own.id || (paysFor && one.body.paysFor === paysFor);
      const over = keptOf(kind).filter(isOver);
      const forget = () => over.forEach(drop);
      if (!draft) return forget();
      // Whoever closes the app before the text has left its form finds it there, and sending it is still the same.
      for (const one of over) keep({ ...one, body: { ...one.body, at: 0 } });
      draftOf(draft).whenTaken(forget);
    },
    /** It says nothing of an earlier try, unless the backend refused both as one. */
    fail(error: unknown) {
      if (earlier ? isFinalRefusal(error) && repeatsChanges() : isUnmade(error)) drop(own);
    },
  };
}

export type Try = ReturnType<typeof beginTry>;

/** An earlier try that may have been made, if this one would be made besides. */
export function findDoubt(what: Change<unknown>) {
  const { paysFor, paysOnce } = what;
  if (what.isRepeatable || what.waiting || what.keep || (what.onlyByPress && !paysFor)) return undefined;
  const same = findUnanswered(what);
  // A reward can't be used twice, but credits may have paid for the same.
  if (paysOnce && (!same || same.body.paysFor === paysFor)) return undefined;
  if (same) return repeatsChanges() ? undefined : same.body;
  return keptOf(kind).find((one) => paysFor && one.body.paysFor === paysFor && isRecent(one))?.body;
}

/** What the earlier try has made; nothing if this one is to be sent. */
export async function settleDoubt<Answer>(what: Change<Answer>, session: number, earlier: Promise<unknown>) {
  // It may still be on its way.
  await earlier;
  const doubt = findDoubt(what);
  if (!doubt) return undefined;
  const look = async () => {
    if (!what.findOut || !onlineManager.isOnline()) return undefined;
    const looking = what.findOut({ session }, doubt.since).then(
      (answer) => ({ answer }),
      () => undefined,
    );
    const found = await answerWithin(LOOKS_FOR_MS, looking);
    assertSession(session);
    return found;
  };
  const found = await look();
  const isOver = Date.now() - doubt.at > LIVES_FOR_MS;
  if (found && (found.answer !== undefined || isOver)) return found.answer;
  if (what.isStillThere?.() === false) throw new Error(getTranslation('common.errors.tryAgain'));
  const isWanted = await confirmAgain();
  assertSession(session);
  if (!isWanted) throw new GivenUpError();
  // It may have been made while the question was open.
  return (await look())?.answer;
}
