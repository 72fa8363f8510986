import { randomUUID } from 'expo-crypto';

import { SecureStorage } from '#/api/oblune/session/SecureStorage';
import { registerReset } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { UserIdAtom } from '#/states/User/userAtoms';

/** Each kind of what waits on the phone until the backend has it. */
const KEPT_KINDS = ['draft', 'notification-preferences', 'post', 'quiz-result', 'watched-ad'] as const;
export type KeptKind = (typeof KEPT_KINDS)[number];

export interface Kept<Body = any> {
  kind: KeptKind;
  /** What is kept last under an id takes the place of what was there. */
  id: string;
  body: Body;
  /** The same each time that it is sent, so that the backend takes it once. */
  requestId: string;
  keptAt: number;
}

/** Private texts are among it, and each person's stays theirs when somebody else signs in. */
const keyOf = (kind: KeptKind) => `kept-${kind}-${AppAtomStore.get(UserIdAtom)}`;

/** Later, it might undo what has been changed on another device. */
const LIFETIMES: Partial<Record<KeptKind, number>> = { 'notification-preferences': 60 * 60_000 };

/** What still waits, of whoever is signed in. */
export function keptOf<Body>(kind: KeptKind): Kept<Body>[] {
  const { [kind]: lifetime = Infinity } = LIFETIMES;
  const all = SecureStorage.getObject<Kept<Body>[]>(keyOf(kind)) ?? [];
  return all.filter(({ keptAt }) => Date.now() - keptAt < lifetime);
}

function write(kind: KeptKind, all: Kept[]) {
  if (AppAtomStore.get(UserIdAtom) !== null) SecureStorage.keepObject(keyOf(kind), all);
}

export type Keep<Body = any> = Pick<Kept<Body>, 'kind' | 'id' | 'body'>;

/** The same that waits already goes on as one. */
export function keep<Body>(what: Keep<Body>): Kept<Body> {
  const all = keptOf<Body>(what.kind);
  const before = all.find(({ id }) => id === what.id);
  if (before && JSON.stringify(before.body) === JSON.stringify(what.body)) return before;
  const kept = { ...what, requestId: randomUUID(), keptAt: Date.now() };
  write(what.kind, [...all.filter((other) => other !== before), kept]);
  return kept;
}

/** Given up by its owner, or answered: with `requestId`, what has taken its place meanwhile stays. */
export function drop({ kind, id, requestId }: Pick<Kept, 'kind' | 'id'> & { requestId?: string }) {
  const all = keptOf(kind);
  const others = all.filter((one) => one.id !== id || (requestId ?? one.requestId) !== one.requestId);
  if (others.length < all.length) write(kind, others);
}

/** Also when something newer has taken its place. */
export const isKept = ({ kind, id }: Pick<Kept, 'kind' | 'id'>) =>
  keptOf(kind).some((other) => other.id === id);

const forget = (kinds: readonly KeptKind[]) => kinds.forEach((kind) => write(kind, []));

// What was earned, and what is only half written, waits for its owner without asking.
registerReset('forms', (reason) => {
  if (reason === 'sign-out') forget(['post', 'notification-preferences']);
  if (reason === 'deletion') forget(KEPT_KINDS);
});
