import { randomUUID } from 'expo-crypto';

import type { AdWatchedInput, QuizResultInput } from '#/api/oblune/graphql/generated';
import { SecureStorage } from '#/api/oblune/session/SecureStorage';
import { registerReset } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { UserIdAtom } from '#/states/User/userAtoms';
import type { NotificationPreferences } from '#/transformers/account/notificationPreferences';
import type { FeedPostRequest } from '#/transformers/feed/types';
import { repeatsChanges } from './repeatsChanges';

/** Each kind of what waits on the phone until the backend has it, with what is kept of it. */
interface Bodies {
  draft: string;
  'notification-preferences': Partial<NotificationPreferences>;
  post: { request: FeedPostRequest; videoUrl?: string };
  'quiz-result': QuizResultInput;
  'returned-post': FeedPostRequest;
  /** When it was sent first and last, the draft whose text it sends, and what it pays for. */
  'unanswered-change': { since: number; at: number; draft?: string; paysFor?: string };
  'watched-ad': AdWatchedInput & { watchedAt: number };
}
export type KeptKind = keyof Bodies;

/**
 * Whether its owner is asked before a log-out deletes it. What was earned, and what is only half written, waits for them.
 */
const IS_LOST_AT_LOGOUT = {
  draft: false,
  'notification-preferences': true,
  post: true,
  'quiz-result': false,
  'returned-post': false,
  'unanswered-change': false,
  'watched-ad': false,
} as const satisfies Record<KeptKind, boolean>;

type Lost = typeof IS_LOST_AT_LOGOUT;
export type LostKind = { [Kind in KeptKind]: Lost[Kind] extends true ? Kind : never }[KeptKind];

export type Keep<Kind extends KeptKind = KeptKind> = {
  [Each in Kind]: {
    kind: Each;
    /** What is kept last under an id takes the place of what was there. */
    id: string;
    body: Bodies[Each];
    /** The same each time that it is sent, so that the backend takes it once. */
    requestId?: string;
    /** It may have arrived. */
    wasSent?: boolean;
    /** Given up from then on. */
    until?: number;
  };
}[Kind];

export type Kept<Kind extends KeptKind = KeptKind> = Keep<Kind> & { requestId: string };

const currentOwner = () => AppAtomStore.get(UserIdAtom);

/** Private texts are among it, and each person's stays theirs when somebody else signs in. */
const keyOf = (kind: KeptKind, owner: number | null) => `kept-${kind}-${owner}`;

/** What still waits, of whoever is signed in. */
export const keptOf = <Kind extends KeptKind>(kind: Kind, owner = currentOwner()) =>
  SecureStorage.getList<Kept<Kind>>(keyOf(kind, owner)).filter(({ until = Infinity }) => Date.now() < until);

function write(kind: KeptKind, all: Kept[], owner = currentOwner()) {
  if (owner !== null) SecureStorage.keepObject(keyOf(kind, owner), all);
}

/** The same that waits already goes on as one. */
export function keep(what: Keep, owner = currentOwner()): Kept {
  const all: Kept[] = keptOf(what.kind, owner);
  const before = all.find(({ id }) => id === what.id);
  if (before && JSON.stringify(before.body) === JSON.stringify(what.body)) return before;
  const wasSent = what.wasSent ?? before?.wasSent;
  const kept = { ...what, requestId: what.requestId ?? randomUUID(), wasSent };
  write(what.kind, [...all.filter((other) => other !== before), kept], owner);
  return kept;
}

/** Given up by its owner, or answered: with `requestId`, what has taken its place meanwhile stays. */
export function drop({ kind, id, requestId }: Omit<Keep, 'body'>) {
  const all = keptOf(kind);
  const others = all.filter((one) => one.id !== id || (requestId ?? one.requestId) !== one.requestId);
  if (others.length < all.length) write(kind, others);
}

type Name = Pick<Keep, 'kind' | 'id'>;

const find = ({ kind, id }: Name): Kept | undefined => keptOf(kind).find((one) => one.id === id);

/** Also when something newer has taken its place. */
export const isKept = (name: Name) => find(name) !== undefined;

export const wasSent = (name: Name) => find(name)?.wasSent === true;

/** Notes that a post goes out now, and may arrive. Returns what takes the note back, also once its owner has signed out. */
export function noteSending({ kind, id }: Name, owner = currentOwner()) {
  const note = (isSent: boolean) =>
    write(
      kind,
      keptOf(kind, owner).map((one) => (one.id === id ? { ...one, wasSent: isSent } : one)),
      owner,
    );
  if (wasSent({ kind, id })) return () => {};
  note(true);
  return () => note(false);
}

/** Whether a post still waits, and may go out without a press: one that may have arrived doesn't, if it would be there twice. */
export const goesByItself = (name: Name) => isKept(name) && (repeatsChanges() || !wasSent(name));

registerReset('forms', (reason) => {
  for (const [kind, isLost] of Object.entries(IS_LOST_AT_LOGOUT)) {
    if (reason === 'deletion' || (reason === 'sign-out' && isLost)) write(kind as KeptKind, []);
  }
});
