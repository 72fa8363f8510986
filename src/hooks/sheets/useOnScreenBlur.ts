import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

/** Calls back when the screen loses focus; outside all screens, when another route comes to the front. */
export function useOnScreenBlur(onBlur: () => void) {
  const screen = useContext(NavigationContext);
  const container = useContext(NavigationContainerRefContext);
  const handleBlur = useEffectEvent(onBlur);

  useEffect(() => {
    if (screen) return screen.addListener('blur', () => handleBlur());
    let route = container?.getCurrentRoute()?.key;
    return container?.addListener('state', () => {
      const current = container.getCurrentRoute()?.key;
      if (current !== route) handleBlur();
      route = current;
    });
  }, [screen, container]);
}
