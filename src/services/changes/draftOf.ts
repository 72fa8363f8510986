import { atom } from 'jotai';

import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { atomsByKey } from '#/core/storage/atomsByKey';
import { userScopeAtom } from '#/core/storage/atomWithStorage';
import { isStartOver } from '#/platform/startLink';
import { UserIdAtom } from '#/states/User/userAtoms';
import { drop, keep, keptOf } from './kept';

/** Storing a text takes longer than the time between two keys. */
const REST_MS = 300;

/** A form that has been left is still there while it slides out. */
const CLOSING_MS = 1000;

/** What becomes of the form that sends a text: it closes, it can be written on, or its field is free at once for the next. */
type Afterwards = 'closes' | 'stays' | 'goesOn';

interface Sending {
  /** The text, if its field has gone on to the next. */
  aside: string;
  /** What of it is kept here. */
  kept: string;
}

const join = (...texts: string[]) => texts.filter(Boolean).join('\n');

/** A text that is being written, by where: it outlives the app and the session, and stands there until it has arrived. */
export const draftOf = atomsByKey((id: string) => {
  const TypedAtom = userScopeAtom<string | null>(null);
  const SendingsAtom = userScopeAtom<readonly Sending[]>([]);
  /** Whoever sends it can write on, and hasn't left. */
  const IsOpenAtom = atom(false);
  const RoundAtom = atom(0);
  let resting: ReturnType<typeof setTimeout>;
  let forms = 0;
  /** Tells one opening of the form from the next. */
  let visits = 0;
  let failedAt = 0;
  let onceTaken: (() => unknown)[] = [];

  const find = () => keptOf('draft').find((draft) => draft.id === id);

  // It stays one text, however often it is changed.
  const store = (text: string, requestId = find()?.requestId) => {
    clearTimeout(resting);
    const body = join(...AppAtomStore.get(SendingsAtom).map(({ kept }) => kept), text);
    if (body) keep({ kind: 'draft', id, body, requestId });
    else drop({ kind: 'draft', id });
  };
  const write = (text: string) => {
    AppAtomStore.set(TypedAtom, text);
    clearTimeout(resting);
    // At once when it is empty: what was just sent must not stand there again.
    if (text) resting = setTimeout(store, REST_MS, text);
    else store('');
  };
  const put = (text: string, requestId?: string) => {
    write(text);
    store(text, requestId);
  };

  /** For whoever opens its form while it is on its way: it can be neither changed nor sent. */
  const IsSendingAtom = atom((get) => get(SendingsAtom).length > 0 && !get(IsOpenAtom));
  const TextAtom = atom(
    (get) => {
      const typed = get(TypedAtom) ?? (get(UserIdAtom) === null ? '' : (find()?.body ?? ''));
      return get(IsSendingAtom) ? join(...get(SendingsAtom).map(({ aside }) => aside), typed) : typed;
    },
    (get, _set, text: string) => {
      if (!get(IsSendingAtom)) write(text);
    },
  );

  const visit = () => {
    visits++;
    AppAtomStore.set(IsOpenAtom, false);
  };

  return {
    TextAtom,
    IsSendingAtom,
    /** Another once a text has arrived whose form was left: one that was opened over it begins afresh. */
    RoundAtom,
    read: () => AppAtomStore.get(TextAtom),
    /** Stored once the keys rest. */
    write,
    /** Stored at once. `requestId` tells one text from the next that stands there. */
    put,
    isOf: (requestId: string) => find()?.requestId === requestId,
    /** Whether several forms show it. */
    isShared: () => forms > 1,
    /**
     * A form shows it. With the last one it is given up, unless it outlives them, the session or all screens have ended, or
     * it was on its way when they were left: then nobody was asked.
     */
    open(outlivesForm = false) {
      const session = currentSession();
      forms++;
      visit();
      return () => {
        forms--;
        visit();
        const wasOnItsWay = AppAtomStore.get(SendingsAtom).length > 0 || Date.now() - failedAt < CLOSING_MS;
        const isClosed = isCurrentSession(session) && !isStartOver();
        if (forms === 0 && !outlivesForm && !wasOnItsWay && isClosed) write('');
      };
    },
    /** Once the text that is on its way has been taken out of its form; at once if there is none. */
    whenTaken(then: () => unknown) {
      if (AppAtomStore.get(SendingsAtom).length > 0) onceTaken.push(then);
      else then();
    },
    /** Something else keeps the text that is on its way. After a failure, it stands here again. */
    handOver(text: string) {
      const own = AppAtomStore.get(SendingsAtom).find(({ kept }) => kept === text);
      if (own) own.kept = '';
      store((own && AppAtomStore.get(TypedAtom)) ?? '');
    },
    /** An answer of false says that it wasn't sent. A form that closes then still shows it while it does. */
    async send<Result>(
      text: string,
      send: () => Result | Promise<Result>,
      afterwards: Afterwards = 'closes',
    ) {
      const session = currentSession();
      put(text);
      const before = visits;
      const aside = afterwards === 'goesOn' ? text : '';
      const own: Sending = { aside, kept: aside };
      AppAtomStore.set(SendingsAtom, (all) => [...all, own]);
      AppAtomStore.set(IsOpenAtom, afterwards !== 'closes');
      if (own.aside) AppAtomStore.set(TypedAtom, '');
      let hasArrived = false;
      try {
        const result = await send();
        hasArrived = result !== false;
        return result;
      } finally {
        AppAtomStore.set(SendingsAtom, (all) => all.filter((other) => other !== own));
        if (isCurrentSession(session)) settle();
      }

      function settle() {
        const typed = AppAtomStore.get(TypedAtom) ?? '';
        const isLeft = visits !== before;
        if (!hasArrived) failedAt = Date.now();
        if (hasArrived && isLeft) AppAtomStore.set(RoundAtom, (round) => round + 1);
        // The next one may have been begun.
        if (own.aside) put(hasArrived ? typed : join(own.aside, typed));
        // It may have been kept elsewhere meanwhile.
        else if (!hasArrived) store(typed);
        // What was written meanwhile stays.
        else if (typed === text) (isLeft || forms > 1 || afterwards === 'stays' ? write : store)('');
        if (!hasArrived) return;
        if (!find()) failedAt = 0;
        onceTaken.forEach((then) => then());
        onceTaken = [];
      }
    },
  };
});

export type Draft = Pick<ReturnType<typeof draftOf>, 'read' | 'write'>;
