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

/** Opens a route of the root stack from anywhere, including code outside screens. */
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
  AppNavigationRef.dispatch({ ...ACTIONS[action](name, params as object), target: root.key });
}
