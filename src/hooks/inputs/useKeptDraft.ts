import { useEffect, useState } from 'react';

import { draftOf } from '#/services/changes/draftOf';

/** Keeps what is being written in a form until it is closed: a form that goes with its session leaves it to its owner. */
export function useKeptDraft(id: string, text: string) {
  useEffect(() => draftOf(id).write(text), [id, text]);
  useEffect(() => () => draftOf(id).write(''), [id]);
}

/** The state of a plain text field, kept likewise. */
export function useDraft(id: string) {
  const [text, setText] = useState(draftOf(id).read);
  useKeptDraft(id, text);
  return [text, setText] as const;
}
