import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useAtomValue } from 'jotai';

import { BottomTabBar } from '#/components/navigation/BottomTabBar';
import type { MainTabsParamList } from '#/navigation/routes';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import { TAB_STACKS } from './tabStacks';

const Tabs = createBottomTabNavigator<MainTabsParamList>();

export function MainBottomTabs() {
  const hasProfile = useAtomValue(ActiveProfileIdAtom) != null;
  if (!hasProfile) return null;
  return (
    <Tabs.Navigator
      tabBar={(props) => <BottomTabBar {...props} />}
      screenOptions={{ headerShown: false, lazy: true }}
    >
      {TAB_STACKS.map(({ name, title, component }) => (
        <Tabs.Screen key={name} name={name} component={component} options={{ title }} />
      ))}
    </Tabs.Navigator>
  );
}
