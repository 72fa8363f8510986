import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';

import { HeaderActivityIcon } from '#/components/navigation/HeaderActivityIcon';
import { MainTabScreenHeader } from '#/components/navigation/MainTabScreenHeader';
import { TopTabBar } from '#/components/navigation/TopTabBar';
import { useAppClosed } from '#/hooks/app-state/useAppState';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActivityTabCounts } from '#/hooks/notifications/useActivityTabCounts';
import { useOnScreenBlur } from '#/hooks/sheets/useOnScreenBlur';
import type { ActivityTabsParamList } from '#/navigation/routes';
import { STEADY_PAGES } from '#/navigation/steadyPages';
import { MATERIAL_TOP_TAB_SWIPE_ENABLED } from '#/navigation/tabBarMetrics';
import { keepVisitForNextStart } from '#/states/Navigation/activityAtoms';
import { Color } from '#/theme/Color';
import { formatNumber } from '#/transformers/formatting/numbers';
import { lazyScreen } from './lazyScreen';

const Tabs = createMaterialTopTabNavigator<ActivityTabsParamList>();

const viewersScreen = lazyScreen(() => import('#/screens/viewers/ViewersScreen'));
const friendsScreen = lazyScreen(() => import('#/screens/friends/FriendsScreen'));

const renderTabBar = (props: MaterialTopTabBarProps) => <ActivityTabBar {...props} />;

/** Who has looked at the user's profile, and who wants to be a friend. */
export function MainActivityTabs() {
  const { t } = useLocalization();
  // The system may end the app at any time, and the next start counts what has come since this was last seen.
  useOnScreenBlur(keepVisitForNextStart);
  useAppClosed(keepVisitForNextStart, useIsFocused());
  return (
    <Tabs.Navigator
      {...STEADY_PAGES}
      tabBar={renderTabBar}
      screenOptions={{
        lazy: true,
        swipeEnabled: MATERIAL_TOP_TAB_SWIPE_ENABLED,
        sceneStyle: { backgroundColor: Color.BLACK_90_SOLID },
      }}
    >
      <Tabs.Screen
        name="Viewers"
        component={viewersScreen.component}
        options={{ title: t('activity.tabs.viewers') }}
      />
      <Tabs.Screen
        name="Friends"
        component={friendsScreen.component}
        options={{ title: t('activity.tabs.friends') }}
      />
    </Tabs.Navigator>
  );
}

function ActivityTabBar(props: MaterialTopTabBarProps) {
  const { t } = useLocalization();
  const { viewersCount, friendsCount } = useActivityTabCounts();
  return (
    <>
      <MainTabScreenHeader leftElement={t('activity.title')} rightElement={<HeaderActivityIcon />} />
      <TopTabBar
        {...props}
        countsByRoute={{
          Viewers: viewersCount ? formatNumber(viewersCount) : undefined,
          Friends: friendsCount ? formatNumber(friendsCount) : undefined,
        }}
      />
    </>
  );
}
