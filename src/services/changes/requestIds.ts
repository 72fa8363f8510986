import { drop, keep, keptOf, type Kept } from './kept';

/** Whoever asks for the same later than this after a lost answer wants it once more. */
const SAME_FOR_MS = 5 * 60_000;

const kind = 'unanswered-change';

/** Nobody knows what became of a text that still stands in its form: however late, sending it is another try. */
const isSame = ({ body: { at, draft } }: Kept<typeof kind>) =>
  Math.abs(Date.now() - at) < SAME_FOR_MS || keptOf('draft').some(({ requestId }) => requestId === draft);

const findSent = (isIt: (sent: Kept<typeof kind>) => boolean) =>
  keptOf(kind).find((sent) => isIt(sent) && isSame(sent));

/** An earlier try of a change, if nobody knows what became of it: asked for again, it would be the same. */
export const findUnanswered = (change: string) => findSent(({ id }) => id === change)?.body;

/** The same, of whatever was paid for it. */
export const findUnansweredPayment = (paysFor: string) =>
  findSent(({ body }) => body.paysFor === paysFor)?.body;

/** The id under which a change is sent: the one of the same change before it, if nobody knows what became of that. */
export function claimRequestId(
  change: string,
  { draft: form, paysFor }: { draft?: string; paysFor?: string } = {},
) {
  const { requestId, body } = findSent(({ id }) => id === change) ?? {};
  for (const sent of keptOf(kind)) if (!isSame(sent)) drop(sent);
  const draft = keptOf('draft').find(({ id }) => id === form)?.requestId;
  const at = Date.now();
  const since = body?.since ?? at;
  return keep({ kind, id: change, requestId, body: { since, at, draft, paysFor } }).requestId;
}

/** Its outcome is known: the same again is another change. */
export const releaseRequestId = (change: string, requestId: string) => drop({ kind, id: change, requestId });

/** It has been paid for: what else may have been is over. */
export function releasePayments(paysFor: string) {
  for (const sent of keptOf(kind)) if (sent.body.paysFor === paysFor) drop(sent);
}
