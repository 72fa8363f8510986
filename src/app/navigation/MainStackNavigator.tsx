import { useAtomValue } from 'jotai';

import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { createStack } from '#/navigation/createStack';
import type { RootStackParamList } from '#/navigation/routes';
import { OnboardingCompletedAtom } from '#/states/Onboarding/onboardingAtoms';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import { MainBottomTabs } from './MainBottomTabs';
import { ROOT_OPTIONS } from './rootOptions';
import { SCREENS } from './screens';

const MainStack = createStack<RootStackParamList>();

const ROOT_ROUTES = Object.keys(ROOT_OPTIONS) as (keyof RootStackParamList)[];

interface MainStackNavigatorProps {
  initialRouteName: keyof RootStackParamList;
}

export function MainStackNavigator({ initialRouteName }: MainStackNavigatorProps) {
  const { isOfflineMode } = useOfflineMode();
  const hasProfile = useAtomValue(ActiveProfileIdAtom) != null;
  const isOnboarded = useAtomValue(OnboardingCompletedAtom);

  const isAvailable = (name: keyof RootStackParamList) => {
    if (name === 'Onboarding') return !isOnboarded;
    if (name === 'MainTabs') return hasProfile;
    return true;
  };

  return (
    <MainStack.Navigator
      initialRouteName={isOfflineMode && hasProfile ? 'MainTabs' : initialRouteName}
      screenOptions={{ headerShown: false, gestureEnabled: false, freezeOnBlur: false }}
    >
      {ROOT_ROUTES.map((name) => {
        const screen = name === 'MainTabs' ? MainBottomTabs : SCREENS[name];
        return (
          screen &&
          isAvailable(name) && (
            <MainStack.Screen key={name} name={name} component={screen} options={ROOT_OPTIONS[name]} />
          )
        );
      })}
    </MainStack.Navigator>
  );
}
