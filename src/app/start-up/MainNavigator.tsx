import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { MainStackNavigator } from '#/app/navigation/MainStackNavigator';
import { markBootTiming } from '#/core/monitoring/onceMarkers';
import { useAppReopened } from '#/hooks/app-state/useAppState';
import { useControlledUpdate } from '#/hooks/controlled-update/useControlledUpdate';
import { useStatusBarStyle } from '#/hooks/layout/useStatusBarStyle';
import { useAppleMusicSilentRefreshOnAppOpen } from '#/hooks/music-services/useAppleMusicSilentRefreshOnAppOpen';
import { useListenDeepLinks } from '#/hooks/navigation/useListenDeepLinks';
import { usePrefetchFirstTab } from '#/hooks/query/useGetRecommendedFeedPosts';
import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import { clearNotificationsBadge } from '#/services/notifications/clearNotificationsBadge';
import { InitialAppRouteNameAtom } from '#/states/Navigation/navigationAtoms';
import { loadLaterCode } from '#/platform/loading/laterCode';
import { splash } from '#/platform/splash';
import { StartFailed } from '#/providers/auth/StartFailed';
import { AnimatedSplashScreen } from './AnimatedSplashScreen';
import { MaintenanceScreen } from './MaintenanceScreen';
import { useCheckControlledUpdate } from './useCheckControlledUpdate';
import { usePressKeys } from './usePressKeys';
import { useMaintenanceMode } from './useMaintenanceMode';
import { usePreloadKeyboardAfterSplash } from './usePreloadKeyboardAfterSplash';
import { useOpenPushedScreen } from './useOpenPushedScreen';
import { useSaveAppOpenedTimestamp } from '#/hooks/app-state/useAppLastOpenedTimestamp';
import { MainStyles } from '#/theme/layout';
import { useOnboardingGate } from './useOnboardingGate';
import { useScreenCode } from './useScreenCode';
import { useSendKept } from './useSendKept';

const hideNativeSplash = () => {
  splash.hide();
  markBootTiming('boot.native_splash_hidden');
};

/** Shows the animated splash until the app knows its first screen, then the screens. */
export function MainNavigator() {
  useListenDeepLinks();
  useStatusBarStyle('light');
  useAppReopened(clearNotificationsBadge);
  useSaveAppOpenedTimestamp();
  usePrefetchFirstTab();
  const { isMaintenanceMode } = useMaintenanceMode();
  const onboarding = useOnboardingGate();
  const initialRouteName = useAtomValue(InitialAppRouteNameAtom);
  const { controlledUpdate } = useControlledUpdate();
  useCheckControlledUpdate();
  useOpenPushedScreen();
  usePressKeys();
  useAppleMusicSilentRefreshOnAppOpen();

  const { subscribeRemoteListener } = useFirebaseRemoteConfig();
  useEffect(() => subscribeRemoteListener(), [subscribeRemoteListener]);
  const [isLaidOut, setIsLaidOut] = useState(false);
  const [isSplashShown, setIsSplashShown] = useState(true);
  const firstScreen = controlledUpdate?.updateRequired ? 'ControlledUpdateForce' : initialRouteName;
  const isFirstScreenLoaded = useScreenCode(firstScreen);
  const isGateOpen = isLaidOut && onboarding.isSettled && controlledUpdate !== null && isFirstScreenLoaded;
  if (isSplashShown && isGateOpen) {
    markBootTiming('boot.splash_hidden');
    setIsSplashShown(false);
  }
  usePreloadKeyboardAfterSplash(isSplashShown);
  useSendKept(isSplashShown);
  useEffect(() => {
    if (!isSplashShown) loadLaterCode();
  }, [isSplashShown]);

  const renderScreen = () => {
    if (isSplashShown && onboarding.hasFailed) return <StartFailed onRetry={onboarding.retry} />;
    if (isSplashShown) return <AnimatedSplashScreen onReady={hideNativeSplash} />;
    if (isMaintenanceMode) return <MaintenanceScreen />;
    return <MainStackNavigator initialRouteName={firstScreen} />;
  };

  return (
    <View style={MainStyles.fill} onLayout={() => setIsLaidOut(true)}>
      {renderScreen()}
    </View>
  );
}
