import { useAtom, useAtomValue } from 'jotai';
import { useEffect } from 'react';

import { draftOf } from '#/services/changes/draftOf';

/**
 * The text of a form, what sends it, and whether it is on its way, since when nothing can be changed. It is given up with
 * the form, unless it outlives it.
 */
export function useDraft(id: string, { outlivesForm = false } = {}) {
  const { TextAtom, IsSendingAtom, open, send } = draftOf(id);
  const [text, setText] = useAtom(TextAtom);
  const isSending = useAtomValue(IsSendingAtom);
  useEffect(() => open(outlivesForm), [open, outlivesForm]);
  return [text, setText, send, isSending] as const;
}
