import { useAtomValue } from 'jotai';

import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { useOnFeedbackShakeEffect } from '#/hooks/feedback/useOnFeedbackShakeEffect';
import { useQuickActionsEffect } from '#/hooks/navigation/useQuickActionsEffect';
import { useShowDebugMenu } from '#/hooks/settings/useShowDebugMenu';
import { useActiveProfileId, useUserId } from '#/hooks/user/useUser';
import { createStack } from '#/navigation/createStack';
import { createRootRouter } from '#/navigation/rootRouter';
import type { RootStackParamList } from '#/navigation/routes';
import { SHEET_LISTENERS } from '#/navigation/steadySheets';
import { OnboardingCompletedAtom } from '#/states/Onboarding/onboardingAtoms';
import { ROOT_OPTIONS } from './rootOptions';
import { SCREENS } from './screens';
import { TAB_SCREENS } from './tabRoutes';

const MainStack = createStack<RootStackParamList>();

const ROUTES = Object.keys(ROOT_OPTIONS) as (keyof RootStackParamList)[];

/** The first route is what remains when a sign-out has removed the user's own routes. */
const SIGNED_OUT_ROUTES = ['Landing' as const, ...ROUTES.filter((name) => name !== 'Landing')];

const rootRouter = createRootRouter(TAB_SCREENS);

export const preloadScreen = async (name: keyof RootStackParamList) => SCREENS[name].preload();

interface MainStackNavigatorProps {
  initialRouteName: keyof RootStackParamList;
}

export function MainStackNavigator({ initialRouteName }: MainStackNavigatorProps) {
  useQuickActionsEffect();
  useOnFeedbackShakeEffect();
  const { isOfflineMode } = useOfflineMode();
  const isSignedIn = useUserId() !== null;
  const hasProfile = useActiveProfileId() !== undefined;
  const isDebugMenuShown = useShowDebugMenu();
  const isOnboarded = useAtomValue(OnboardingCompletedAtom);

  const isAvailable = (name: keyof RootStackParamList) => {
    if (name === 'Onboarding') return !isOnboarded;
    if (name === 'MainTabs') return hasProfile;
    if (name === 'SettingsDebug') return isDebugMenuShown;
    return true;
  };

  const routes = (isSignedIn ? ROUTES : SIGNED_OUT_ROUTES).filter(isAvailable);
  const wished = isOfflineMode && hasProfile ? 'MainTabs' : initialRouteName;
  const first = [wished, 'MainTabs' as const].find((name) => routes.includes(name));

  return (
    <MainStack.Navigator
      initialRouteName={first}
      screenOptions={{ headerShown: false, gestureEnabled: false, freezeOnBlur: false }}
      screenListeners={SHEET_LISTENERS}
      UNSTABLE_router={rootRouter}
    >
      {routes.map((name) => (
        <MainStack.Screen
          key={name}
          name={name}
          component={SCREENS[name].component}
          options={ROOT_OPTIONS[name]}
        />
      ))}
    </MainStack.Navigator>
  );
}
