import { useEffect, useRef } from 'react';

import { useHasScreenTransitionEnded } from '#/hooks/layout/useHasScreenTransitionEnded';
import { hasModalSheet } from '#/hooks/sheets/modalSheets';

/** Focuses the field once its screen has settled, unless a sheet has been opened by then: the keyboard would cover it. */
export function useTextInputAutoFocusOnTransitionEnd<Field extends { focus(): void }>() {
  const inputRef = useRef<Field>(null);
  const { hasScreenTransitionEnded } = useHasScreenTransitionEnded();
  useEffect(() => {
    if (hasScreenTransitionEnded && !hasModalSheet()) inputRef.current?.focus();
  }, [hasScreenTransitionEnded]);
  return { inputRef, hasScreenTransitionEnded };
}
