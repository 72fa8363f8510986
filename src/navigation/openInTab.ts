import { CommonActions, StackActions, type NavigationState } from '@react-navigation/native';

import { LoggerService } from '#/core/logger/LoggerService';
import { AppNavigationRef } from './AppNavigationRef';
import { reportMissingScreen } from './reportMissingScreen';
import type { MainTabsParamList, TabScreensParamList } from './routes';

export type TabName = keyof MainTabsParamList;
type TabScreen = keyof TabScreensParamList;

interface OpenRoute {
  name: string;
  params?: object;
  state?: NavigationState;
}

const FIRST_TAB: TabName = 'MusicFeedStack';

const getRoutes = () => (AppNavigationRef.getRootState()?.routes ?? []) as OpenRoute[];
const areTabsInFront = () => getRoutes().at(-1)?.name === 'MainTabs';
const findTabs = () => getRoutes().findLast(({ name }) => name === 'MainTabs');

/** The open tab, even while something covers the tabs. */
export function getOpenTab() {
  const tabs = findTabs()?.state;
  return (tabs?.routes[tabs.index]?.name ?? FIRST_TAB) as TabName;
}

/** Opens a tab as the person left it and closes whatever lies over the tabs, unless that refuses to close. */
export function openTab<Tab extends TabName>(tab: Tab, at?: MainTabsParamList[Tab]): boolean {
  if (!AppNavigationRef.isReady()) return false;
  if (!findTabs()) {
    LoggerService.warn('[Navigation] There are no tabs to open', { tab });
    return false;
  }
  // Even an action without effect has every navigator drawn again.
  if (!at && areTabsInFront() && getOpenTab() === tab) return true;
  AppNavigationRef.dispatch(CommonActions.navigate('MainTabs', { screen: tab, params: at }, { pop: true }));
  return areTabsInFront();
}

const idsOf = (params: object = {}) =>
  JSON.stringify(
    Object.entries(params).filter(([name, value]) => name.endsWith('Id') && value !== undefined),
  );

const isSame = (route: OpenRoute | undefined, name: string, params?: object) =>
  route?.name === name && idsOf(route.params) === idsOf(params);

/** Whether the person is looking at this right now. */
export const isOpen = (name: TabScreen, params?: object) =>
  AppNavigationRef.isReady() && isSame(AppNavigationRef.getCurrentRoute() as OpenRoute, name, params);

interface Options {
  /** "navigate" goes back to a screen of the same thing if there is one; "push" adds another on top. */
  action?: 'navigate' | 'push';
  /** The open tab when left out. */
  tab?: TabName;
}

let heldUp: (() => void) | null = null;

/** What a screen that refused to close has kept from opening. */
export function takeHeldUp() {
  const open = heldUp;
  heldUp = null;
  return open;
}

/** Opens a screen of the tabs' stacks from anywhere. What the person already looks at is not opened again. */
export function openInTab<Name extends TabScreen>(
  name: Name,
  params?: TabScreensParamList[Name],
  { action = 'navigate', tab = getOpenTab() }: Options = {},
) {
  const stack = findTabs()?.state?.routes.find((route) => route.name === tab)?.state as NavigationState;
  if (!stack) {
    openTab(tab, { screen: name, params, initial: false } as never);
    return;
  }
  if (!stack.routeNames.includes(name)) {
    reportMissingScreen(name);
    return;
  }
  heldUp = () => openInTab(name, params, { action, tab });
  if (!openTab(tab)) return;
  heldUp = null;

  const routes = stack.routes as OpenRoute[];
  const earlier = action === 'push' ? routes.at(-1) : routes.findLast((route) => route.name === name);
  const open = isSame(earlier, name, params)
    ? CommonActions.navigate(name, params, { pop: true })
    : StackActions.push(name, params);
  AppNavigationRef.dispatch({ ...open, target: stack.key });
}
