import { atom } from 'jotai';

import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { atomsByKey } from '#/core/storage/atomsByKey';
import { userScopeAtom } from '#/core/storage/atomWithStorage';
import { UserIdAtom } from '#/states/User/userAtoms';
import { drop, keep, keptOf } from './kept';

/** Storing a text takes longer than the time between two keys. */
const REST_MS = 300;

/** A text that is being written, by where: it outlives the app and the session, and stands there until it has arrived. */
export const draftOf = atomsByKey((id: string) => {
  const TypedAtom = userScopeAtom<string | null>(null);
  let resting: ReturnType<typeof setTimeout>;
  let forms = 0;
  let closings = 0;
  let sendings = 0;

  const find = () => keptOf<string>('draft').find((draft) => draft.id === id);
  // It stays one text, however often it is changed.
  const store = (text: string, requestId = find()?.requestId) => {
    clearTimeout(resting);
    if (text) keep({ kind: 'draft', id, body: text, requestId });
    else drop({ kind: 'draft', id });
  };

  const TextAtom = atom(
    (get) => get(TypedAtom) ?? (get(UserIdAtom) === null ? '' : (find()?.body ?? '')),
    (_get, set, text: string) => {
      set(TypedAtom, text);
      clearTimeout(resting);
      // At once when it is empty: what was just sent must not stand there again.
      if (text) resting = setTimeout(store, REST_MS, text);
      else store('');
    },
  );
  const read = () => AppAtomStore.get(TextAtom);
  const write = (text: string) => AppAtomStore.set(TextAtom, text);
  const put = (text: string, requestId?: string) => {
    write(text);
    store(text, requestId);
  };

  return {
    TextAtom,
    read,
    /** Stored once the keys rest. */
    write,
    /** Stored at once. `requestId` tells one text from the next that stands there. */
    put,
    isOf: (requestId: string) => find()?.requestId === requestId,
    /** A form shows it. With the last one it is given up, unless it is on its way or the session has ended. */
    open() {
      const session = currentSession();
      forms++;
      return () => {
        closings++;
        if (--forms === 0 && sendings === 0 && isCurrentSession(session)) write('');
      };
    },
    /** An answer of false says that it wasn't sent. A form that closes then still shows it while it does. */
    async send<Result>(text: string, send: () => Result, staysOpen = false) {
      const session = currentSession();
      const before = closings;
      put(text);
      sendings++;
      try {
        const result = await send();
        // What was written meanwhile stays.
        const hasArrived = result !== false && isCurrentSession(session) && read() === text;
        if (hasArrived) (staysOpen || closings > before ? write : store)('');
        return result;
      } finally {
        sendings--;
      }
    },
  };
});

export type Draft = Pick<ReturnType<typeof draftOf>, 'read' | 'write'>;
