import {
  NavigationContainerRefContext,
  NavigationContext,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

type State = NavigationState | PartialState<NavigationState>;

/** The keys of the routes in front, from the outermost to the innermost. */
function routesInFront(state: State | undefined): (string | undefined)[] {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route.key, ...routesInFront(route.state)] : [];
}

/**
 * Calls back when the screen loses focus; outside all screens, when another route comes to the front. A `Modal`
 * has to close then: Android takes its window away with the screen, and never brings it back.
 */
export function useOnScreenBlur(onBlur: () => void) {
  const screen = useContext(NavigationContext);
  const container = useContext(NavigationContainerRefContext);
  const handleBlur = useEffectEvent(onBlur);

  useEffect(() => {
    if (screen) return screen.addListener('blur', () => handleBlur());
    let route = container?.getCurrentRoute()?.key;
    return container?.addListener('state', () => {
      const inFront = routesInFront(container.getRootState());
      // A screen that has just mounted its own tabs is still the same screen.
      if (route && !inFront.includes(route)) handleBlur();
      route = inFront.at(-1);
    });
  }, [screen, container]);
}
