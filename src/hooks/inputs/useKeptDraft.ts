import { useEffect, useState } from 'react';

import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { draftOf } from '#/services/changes/draftOf';

/**
 * Keeps what is being written in a form until it is closed: a form that goes with its session leaves it to its owner.
 * Returns what has to send it.
 */
export function useKeptDraft(id: string, text: string) {
  useEffect(() => draftOf(id).write(text), [id, text]);
  useEffect(() => () => draftOf(id).write(''), [id]);

  /** What wasn't sent is there again, also for whoever has closed the form meanwhile. */
  return async <Result>(send: () => Result) => {
    const session = currentSession();
    let isSent = false;
    try {
      const result = await send();
      isSent = result !== false;
      return result;
    } finally {
      if (isCurrentSession(session)) draftOf(id).store(isSent ? '' : text);
    }
  };
}

/** The state of a plain text field, kept likewise. */
export function useDraft(id: string) {
  const [text, setText] = useState(draftOf(id).read);
  const send = useKeptDraft(id, text);
  return [text, setText, send] as const;
}
