import { useEffect, useState } from 'react';

/** Brings the focus back to where it was before the component appeared. */
export function useFocusReturn() {
  const [opener] = useState(() => document.activeElement);
  useEffect(() => () => (opener as HTMLElement | null)?.focus({ preventScroll: true }), [opener]);
}
