import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useAtomValue } from 'jotai';

import { BottomTabBar } from '#/components/navigation/BottomTabBar';
import { useBottomTabBarHeight } from '#/hooks/navigation/useBottomTabBarHeight';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { MainTabsParamList } from '#/navigation/routes';
import { TotalUnreadCount } from '#/states/Chat/unreadCountAtoms';
import { TAB_STACKS } from './tabStacks';

const Tabs = createBottomTabNavigator<MainTabsParamList>();

export function MainBottomTabs() {
  return useActiveProfileId() === undefined ? null : <TabNavigator />;
}

function TabNavigator() {
  const paddingBottom = useBottomTabBarHeight();
  const unreadMessages = useAtomValue(TotalUnreadCount);
  const extras = { ChatsStack: { count: unreadMessages } };
  return (
    <Tabs.Navigator
      tabBar={(props) => <BottomTabBar {...props} extras={extras} />}
      screenOptions={{ headerShown: false, sceneStyle: { paddingBottom } }}
    >
      {TAB_STACKS.map(({ name, component }) => (
        <Tabs.Screen key={name} name={name} component={component} />
      ))}
    </Tabs.Navigator>
  );
}
