import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { backButton, type BackHandler } from '#/platform/back-button';

/**
 * Asks `handler` first when the phone's back button is pressed, while the caller is mounted. Another screen above
 * the caller's is left to itself.
 */
export function useHandleGoBack(handler: BackHandler) {
  const screen = useContext(NavigationContext);
  const handle = useEffectEvent(() => (!screen || screen.isFocused()) && handler());
  useEffect(() => backButton.subscribe(() => handle()), []);
}

/** Keeps the phone's back button from doing anything, while the caller is mounted. */
export const usePreventGoBack = () => useHandleGoBack(() => true);
