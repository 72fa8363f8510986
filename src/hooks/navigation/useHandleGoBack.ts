import { useEffect, useEffectEvent } from 'react';

import { backButton, type BackHandler } from '#/platform/back-button';

/** Asks `handler` first when the phone's back button is pressed, while the caller is mounted. */
export function useHandleGoBack(handler: BackHandler) {
  const handle = useEffectEvent(handler);
  useEffect(() => backButton.subscribe(() => handle()), []);
}

/** Keeps the phone's back button from doing anything, while the caller is mounted. */
export const usePreventGoBack = () => useHandleGoBack(() => true);
