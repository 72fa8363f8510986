import { CommonActions, StackActions } from '@react-navigation/native';

import { AppNavigationRef } from './AppNavigationRef';
import { reportMissingScreen } from './reportMissingScreen';
import type { RootStackParamList } from './routes';

export type OpenAction = 'navigate' | 'push' | 'replace';

const ACTIONS = {
  navigate: (name: string, params?: object) => CommonActions.navigate(name, params),
  push: StackActions.push,
  replace: StackActions.replace,
};

interface Place {
  name: string;
  params?: object;
  state?: { index?: number; routes: Place[] };
}

/** What is seen there. A stack that has only just opened names its screen in the parameters. */
function describeScreen({ name, params, state }: Place): string {
  if (state) return describeScreen(state.routes[state.index ?? state.routes.length - 1]!);
  const { screen, params: inner } = (params ?? {}) as { screen?: string; params?: object };
  return screen ? describeScreen({ name: screen, params: inner }) : JSON.stringify([name, params]);
}

/**
 * Opens a route of the root stack from anywhere, including code outside screens. The second tap of a double tap opens
 * nothing more.
 */
export function openOverTabs<Name extends keyof RootStackParamList>(
  name: Name,
  params?: RootStackParamList[Name],
  action: OpenAction = 'navigate',
) {
  if (!AppNavigationRef.isReady()) return;
  const root = AppNavigationRef.getRootState();
  if (!root?.routeNames.includes(name)) {
    reportMissingScreen(name);
    return;
  }
  const open = root.routes.at(-1) as Place;
  if (action === 'push' && open.name === name && describeScreen(open) === describeScreen({ name, params }))
    return;
  AppNavigationRef.dispatch({ ...ACTIONS[action](name, params as object), target: root.key });
}
