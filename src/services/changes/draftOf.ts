import { drop, keep, keptOf } from './kept';

/** A text that is being written, by where: it outlives the app and the session. */
export const draftOf = (id: string) => ({
  read: () => keptOf<string>('draft').find((draft) => draft.id === id)?.body ?? '',
  write(text: string) {
    if (text) keep({ kind: 'draft', id, body: text });
    else drop({ kind: 'draft', id });
  },
});
