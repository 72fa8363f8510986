import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Moves the keyboard focus into the dialog and, once that is gone, back to where it was. */
export function useDialogFocus(isModal: boolean) {
  const ref = useRef<View>(null);
  useLayoutEffect(() => {
    const dialog = ref.current as unknown as HTMLElement | null;
    if (!isModal || !dialog) return;
    const before = document.activeElement;
    if (!dialog.contains(before)) dialog.focus({ preventScroll: true });
    return () => {
      const isFocusLost = document.activeElement === document.body || dialog.contains(document.activeElement);
      if (isFocusLost && before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [isModal]);
  return ref;
}
