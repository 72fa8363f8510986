import { randomUUID } from 'expo-crypto';

import { SecureStorage } from '#/api/oblune/session/SecureStorage';
import { LoggerService } from '#/core/logger/LoggerService';
import { registerReset } from '#/core/resets/sessionResets';

/** Whoever asks for the same later than this after a lost answer wants it once more. */
const SAME_FOR_MS = 5 * 60_000;
const KEY = 'unanswered-changes';

interface Sent {
  requestId: string;
  /** When it was sent last. */
  at: number;
  outlivesApp?: boolean;
}

type Unanswered = Record<string, Sent>;

/** By what was asked for: a change that was sent, and whose outcome isn't known. */
let unanswered: Unanswered = {};

registerReset('storage', () => {
  unanswered = {};
  return SecureStorage.deleteItem(KEY);
});

/** The texts of messages are among them, so they use the secure store. */
function withStored(): Unanswered {
  try {
    return { ...SecureStorage.getObject<Unanswered>(KEY), ...unanswered };
  } catch (error) {
    LoggerService.warn('[Change] What was sent before could not be read', { error });
    return unanswered;
  }
}

function store() {
  const kept = Object.entries(unanswered).filter(([, { outlivesApp }]) => outlivesApp);
  try {
    SecureStorage.setItem(KEY, Object.fromEntries(kept));
  } catch (error) {
    // It is sent all the same, and only counts as another one if the app is closed before it is answered.
    LoggerService.warn('[Change] What is being sent could not be kept', { error });
  }
}

const isRecent = ({ at }: Sent) => Math.abs(Date.now() - at) < SAME_FOR_MS;

/** Asked for again, it would be the same change. */
export function isUnanswered(change: string) {
  const sent = withStored()[change];
  return sent !== undefined && isRecent(sent);
}

/** The id under which a change is sent: the one of the same change before it, if nobody knows what became of that. */
export function claimRequestId(change: string, outlivesApp = false) {
  const known = Object.entries(outlivesApp ? withStored() : unanswered);
  unanswered = Object.fromEntries(known.filter(([, sent]) => isRecent(sent)));
  const { requestId } = (unanswered[change] = {
    requestId: unanswered[change]?.requestId ?? randomUUID(),
    at: Date.now(),
    outlivesApp,
  });
  if (outlivesApp) store();
  return requestId;
}

/** Its outcome is known: the same again is another change. */
export function releaseRequestId(change: string, requestId = unanswered[change]?.requestId) {
  const sent = unanswered[change];
  if (!sent || sent.requestId !== requestId) return;
  delete unanswered[change];
  if (sent.outlivesApp) store();
}
