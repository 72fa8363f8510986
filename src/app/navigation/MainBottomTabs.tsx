import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';

import { useBottomTabBarHeight } from '#/hooks/navigation/useBottomTabBarHeight';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { MainTabsParamList } from '#/navigation/routes';
import { MainTabBar } from './MainTabBar';
import { TAB_STACKS } from './tabStacks';

const Tabs = createBottomTabNavigator<MainTabsParamList>();

const renderTabBar = (props: BottomTabBarProps) => <MainTabBar {...props} />;

export function MainBottomTabs() {
  const hasProfile = useActiveProfileId() !== undefined;
  const paddingBottom = useBottomTabBarHeight();
  if (!hasProfile) return null;
  return (
    <Tabs.Navigator
      tabBar={renderTabBar}
      screenOptions={{ headerShown: false, sceneStyle: { paddingBottom } }}
    >
      {TAB_STACKS.map(({ name, component }) => (
        <Tabs.Screen key={name} name={name} component={component} />
      ))}
    </Tabs.Navigator>
  );
}
