import { useEffect, useEffectEvent } from 'react';

import { keyboard } from './index';

/** Tells that the person has closed the keyboard. */
export function useKeyboardPutAway(onPutAway: () => void) {
  const tell = useEffectEvent(onPutAway);
  useEffect(() => keyboard.subscribe((isShown) => !isShown && tell()), []);
}
