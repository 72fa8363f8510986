import { useEffect } from 'react';

import { draftOf } from '#/services/changes/draftOf';

/** Keeps what is being written in a form until it is closed: a form that goes with its session leaves it to its owner. */
export function useKeptDraft(id: string, text: string) {
  useEffect(() => draftOf(id).write(text), [id, text]);
  useEffect(() => () => draftOf(id).write(''), [id]);
}
