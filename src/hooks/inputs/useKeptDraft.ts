import { useEffect } from 'react';

import { draftOf } from '#/services/changes/draftOf';

/** Storing it takes longer than the time between two keys. */
const REST_MS = 300;

/** Keeps what is being written in a form until it is closed: a form that goes with its session leaves it to its owner. */
export function useKeptDraft(id: string, text: string) {
  useEffect(() => {
    const timer = setTimeout(draftOf(id).write, REST_MS, text);
    return () => clearTimeout(timer);
  }, [id, text]);
  useEffect(() => () => draftOf(id).write(''), [id]);
}
