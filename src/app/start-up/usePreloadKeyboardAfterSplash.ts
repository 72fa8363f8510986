import { useEffect } from 'react';

import { keyboard } from '#/platform/keyboard';

/** The first keyboard of a launch is slow to appear; it is preloaded once nothing competes with it. */
export function usePreloadKeyboardAfterSplash(isSplashShown: boolean) {
  useEffect(() => {
    if (!isSplashShown) keyboard.preload();
  }, [isSplashShown]);
}
