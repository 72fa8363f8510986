import { useEffect, useEffectEvent } from 'react';

import { appState } from '#/platform/app-state';

/** Calls back each time the app leaves the foreground, while `enabled` is true. */
export function useAppClosed(callback: () => void, enabled = true) {
  const handleLeave = useEffectEvent(callback);
  useEffect(() => {
    if (!enabled) return;
    return appState.subscribe((state) => {
      if (state !== 'active') handleLeave();
    });
  }, [enabled]);
}

/** Calls back each time the app returns to the foreground; a cold start is no return. */
export function useAppReopened(callback: () => void) {
  const handleReturn = useEffectEvent(callback);
  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state === 'active') handleReturn();
      }),
    [],
  );
}
