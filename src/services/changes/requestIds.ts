import { randomUUID } from 'expo-crypto';

import { SecureStorage } from '#/api/oblune/session/SecureStorage';
import { registerReset } from '#/core/resets/sessionResets';
import { secureStore } from '#/platform/secure-store';

/** Whoever asks for the same later than this after a lost answer wants it once more. */
const SAME_FOR_MS = 5 * 60_000;
const KEY = 'unanswered-changes';

interface Sent {
  requestId: string;
  /** When it was sent last. */
  at: number;
}

type Unanswered = Record<string, Sent>;

/** By who asked for what: a change that was sent, and whose outcome isn't known. Read once, unless other tabs write there, too. */
let unanswered: Unanswered | undefined;
secureStore.onChangeElsewhere(() => (unanswered = undefined));

const isRecent = ({ at }: Sent) => Math.abs(Date.now() - at) < SAME_FOR_MS;

function recent() {
  unanswered ??= SecureStorage.getObject<Unanswered>(KEY) ?? {};
  return Object.fromEntries(Object.entries(unanswered).filter(([, sent]) => isRecent(sent)));
}

/** The texts of messages are among them, so they use the secure store. */
function write(next: Unanswered) {
  unanswered = next;
  SecureStorage.keepObject(KEY, next);
}

registerReset('storage', (reason) => reason === 'deletion' && write({}));

/** Asked for again, it would be the same change. */
export const isUnanswered = (change: string) => change in recent();

/** The id under which a change is sent: the one of the same change before it, if nobody knows what became of that. */
export function claimRequestId(change: string) {
  const known = recent();
  const requestId = known[change]?.requestId ?? randomUUID();
  write({ ...known, [change]: { requestId, at: Date.now() } });
  return requestId;
}

/** Its outcome is known: the same again is another change. */
export function releaseRequestId(change: string, requestId: string) {
  const { [change]: sent, ...others } = recent();
  if (sent?.requestId === requestId) write(others);
}
