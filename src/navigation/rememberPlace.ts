import type { NavigationState, PartialState } from '@react-navigation/native';

import { AppNavigationRef } from './AppNavigationRef';

type State = NavigationState | PartialState<NavigationState>;

/** The screen in front, whichever of its own tabs is open. */
function findScreen(state?: State, found?: string): string | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? findScreen(route.state, state?.type === 'stack' ? route.key : found) : found;
}

const getScreen = () =>
  AppNavigationRef.isReady() ? findScreen(AppNavigationRef.getRootState()) : undefined;

/** For anything slow: tells later whether the person is still on the same screen. */
export function rememberPlace() {
  const screen = getScreen();
  return () => screen !== undefined && getScreen() === screen;
}
