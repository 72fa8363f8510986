import { useEffect } from 'react';

import { appState } from '#/platform/app-state';

/** Calls back each time the app leaves the foreground, while `enabled` is true. */
export function useAppClosed(callback: () => void, enabled = true) {
  useEffect(() => {
    if (!enabled) return;
    return appState.subscribe((state) => {
      if (state !== 'active') callback();
    });
  }, [callback, enabled]);
}

/** Calls back each time the app returns to the foreground; a cold start is no return. */
export function useAppReopened(callback: () => void) {
  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state === 'active') callback();
      }),
    [callback],
  );
}
