import { useAtom } from 'jotai';
import { useEffect } from 'react';

import { draftOf } from '#/services/changes/draftOf';

/** The text of a form, kept until the form is closed, and what sends it. */
export function useDraft(id: string) {
  const { TextAtom, open, send } = draftOf(id);
  const [text, setText] = useAtom(TextAtom);
  useEffect(open, [open]);
  return [text, setText, send] as const;
}
