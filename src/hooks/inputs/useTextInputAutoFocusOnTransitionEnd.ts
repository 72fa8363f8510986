import { useEffect, useRef } from 'react';

import { useHasScreenTransitionEnded } from '#/hooks/layout/useHasScreenTransitionEnded';

/** Focuses the field once its screen has settled, so that the keyboard doesn't disturb the transition. */
export function useTextInputAutoFocusOnTransitionEnd<Field extends { focus(): void }>() {
  const inputRef = useRef<Field>(null);
  const { hasScreenTransitionEnded } = useHasScreenTransitionEnded();
  useEffect(() => {
    if (hasScreenTransitionEnded) inputRef.current?.focus();
  }, [hasScreenTransitionEnded]);
  return { inputRef };
}
