import { drop, keep, keptOf } from './kept';

/** Storing a text takes longer than the time between two keys. */
const REST_MS = 300;
const resting = new Map<string, ReturnType<typeof setTimeout>>();

/** A text that is being written, by where: it outlives the app and the session. */
export const draftOf = (id: string) => ({
  read: () => keptOf<string>('draft').find((draft) => draft.id === id)?.body ?? '',
  /** Stored once the keys rest, but gone at once when it is empty: what was just sent must not stand there again. */
  write(text: string) {
    clearTimeout(resting.get(id));
    if (text) resting.set(id, setTimeout(keep, REST_MS, { kind: 'draft', id, body: text }));
    else drop({ kind: 'draft', id });
  },
});

export type Draft = ReturnType<typeof draftOf>;
