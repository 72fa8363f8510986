import { useEffect, useRef } from 'react';

import { useHasScreenTransitionEnded } from '#/hooks/layout/useHasScreenTransitionEnded';

/** Gives the field the focus once its screen has come to rest, so that the keyboard doesn't disturb the way in. */
export function useTextInputAutoFocusOnTransitionEnd<Field extends { focus(): void }>() {
  const inputRef = useRef<Field>(null);
  const { hasScreenTransitionEnded } = useHasScreenTransitionEnded();
  useEffect(() => {
    if (hasScreenTransitionEnded) inputRef.current?.focus();
  }, [hasScreenTransitionEnded]);
  return { inputRef };
}
