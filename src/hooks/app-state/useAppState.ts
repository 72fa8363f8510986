import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { appState } from '#/platform/app-state';

export const useIsInFront = () => useSyncExternalStore(appState.subscribe, appState.current) === 'active';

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

/** Calls back each time the app returns to the foreground, after so many ms; a cold start is no return. */
export function useAppReopened(callback: (awayMs: number) => void) {
  const handleReturn = useEffectEvent(callback);
  useEffect(() => {
    let leftAt = Date.now();
    return appState.subscribe((state) => {
      if (state === 'active') handleReturn(Date.now() - leftAt);
      else leftAt = Date.now();
    });
  }, []);
}
