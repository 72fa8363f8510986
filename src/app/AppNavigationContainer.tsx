import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { useSetAtom } from 'jotai';
import type { PropsWithChildren } from 'react';

import { AppNavigationRef } from '#/navigation/AppNavigationRef';
import { getAppTheme } from '#/navigation/getAppTheme';
import { rememberPlace } from '#/navigation/rememberPlace';
import type { RouteName } from '#/navigation/routes';
import { testBridge } from '#/platform/test-bridge';
import { Analytics } from '#/services/analytics/Analytics';
import { startViewTracking } from '#/services/monitoring/viewTracking';
import { leaveNoticeBehind } from '#/services/toast/notices';
import { CurrentRouteNameAtom } from '#/states/Navigation/navigationAtoms';

const theme = getAppTheme();
let isSameScreen = rememberPlace();

testBridge.expose('navigate', async (name: RouteName, params?: object) => {
  // The first screen is seen a moment before it can be left.
  if (!AppNavigationRef.isReady()) {
    await new Promise((resolve) => AppNavigationRef.addListener('ready', resolve));
  }
  AppNavigationRef.dispatch(CommonActions.navigate(name, params));
});

export function AppNavigationContainer({ children }: PropsWithChildren) {
  const setCurrentRouteName = useSetAtom(CurrentRouteNameAtom);

  const handleStateChange = () => {
    if (!isSameScreen()) leaveNoticeBehind();
    isSameScreen = rememberPlace();
    const name = AppNavigationRef.getCurrentRoute()?.name;
    if (!name) return;
    Analytics.trackScreenEvent(name);
    setCurrentRouteName(name);
  };

  return (
    <NavigationContainer
      ref={AppNavigationRef}
      theme={theme}
      documentTitle={{ formatter: (options) => options?.title ?? 'Oblune' }}
      onReady={() => void startViewTracking(AppNavigationRef)}
      onStateChange={handleStateChange}
    >
      {children}
    </NavigationContainer>
  );
}
