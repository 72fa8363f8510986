import { drop, keep, keptOf } from './kept';

/** Storing a text takes longer than the time between two keys. */
const REST_MS = 300;
const resting = new Map<string, ReturnType<typeof setTimeout>>();

/** A text that is being written, by where: it outlives the app and the session. */
export function draftOf(id: string) {
  const store = (text: string) => {
    clearTimeout(resting.get(id));
    if (text) keep({ kind: 'draft', id, body: text });
    else drop({ kind: 'draft', id });
  };
  return {
    read: () => keptOf<string>('draft').find((draft) => draft.id === id)?.body ?? '',
    /** At once: a form may be about to read it. */
    store,
    /** Stored once the keys rest, but gone at once when it is empty: what was just sent must not stand there again. */
    write(text: string) {
      if (!text) return store('');
      clearTimeout(resting.get(id));
      resting.set(id, setTimeout(store, REST_MS, text));
    },
  };
}

export type Draft = Pick<ReturnType<typeof draftOf>, 'read' | 'write'>;
