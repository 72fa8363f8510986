import { drop, keep, keptOf, type Kept } from './kept';

/** Whoever asks for the same later than this after a lost answer wants it once more. */
const SAME_FOR_MS = 5 * 60_000;

const kind = 'unanswered-change';

/** Nobody knows what became of a text that still stands in its form: however late, sending it is another try. */
const isSame = ({ body: { at, draft } }: Kept<typeof kind>) =>
  Math.abs(Date.now() - at) < SAME_FOR_MS || keptOf('draft').some(({ requestId }) => requestId === draft);

const find = (change: string) => keptOf(kind).find((sent) => sent.id === change && isSame(sent));

/** Asked for again, it would be the same change: the one that was first sent then. */
export const unansweredSince = (change: string) => find(change)?.body.since;

/** Nobody knows what became of a change of this thing. */
export const isAnyUnanswered = (of: string) =>
  keptOf(kind).some((sent) => sent.id.startsWith(`${of} `) && isSame(sent));

/** The id under which a change is sent: the one of the same change before it, if nobody knows what became of that. */
export function claimRequestId(change: string, form?: string) {
  const { requestId, body } = find(change) ?? {};
  for (const sent of keptOf(kind)) if (!isSame(sent)) drop(sent);
  const draft = keptOf('draft').find(({ id }) => id === form)?.requestId;
  const at = Date.now();
  const since = body?.since ?? at;
  return keep({ kind, id: change, requestId, body: { since, at, draft } }).requestId;
}

/** Its outcome is known: the same again is another change. */
export const releaseRequestId = (change: string, requestId: string) => drop({ kind, id: change, requestId });
