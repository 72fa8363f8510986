import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { StyleSheet, View } from 'react-native';

import { FootFade } from '#/components/navigation/FootFade';
import { HeaderActivityIcon } from '#/components/navigation/HeaderActivityIcon';
import { HeaderSearchIcon } from '#/components/navigation/HeaderSearchIcon';
import { MainTabScreenHeader } from '#/components/navigation/MainTabScreenHeader';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { STEADY_PAGES } from '#/navigation/steadyPages';
import type { MusicFeedTabsParamList } from '#/navigation/routes';
import { MATERIAL_TOP_TAB_SWIPE_ENABLED } from '#/navigation/tabBarMetrics';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { AddPostButton } from './AddPostButton';
import { MusicFeedForYouTabScreen } from './MusicFeedForYouTabScreen';
import { MusicFeedFriendsTabScreen } from './MusicFeedFriendsTabScreen';
import { MusicFeedTopTabBar } from './MusicFeedTopTabBar';

const Tabs = createMaterialTopTabNavigator<MusicFeedTabsParamList>();

const MusicFeedTabScreenHeader = () => (
  <MainTabScreenHeader leftElement={<HeaderSearchIcon />} rightElement={<HeaderActivityIcon />} />
);

const MusicFeedTabBar = (props: MaterialTopTabBarProps) => (
  <View style={styles.bar}>
    <MusicFeedTabScreenHeader />
    <MusicFeedTopTabBar {...props} />
  </View>
);

export function MusicFeedTabsNavigator() {
  const { t } = useLocalization();
  return (
    <View style={MainStyles.fill}>
      <AddPostButton />
      <Tabs.Navigator
        initialRouteName="MusicFeedForYou"
        tabBar={MusicFeedTabBar}
        {...STEADY_PAGES}
        screenOptions={{ lazy: true, swipeEnabled: MATERIAL_TOP_TAB_SWIPE_ENABLED, sceneStyle: styles.scene }}
      >
        <Tabs.Screen
          name="MusicFeedForYou"
          component={MusicFeedForYouTabScreen}
          options={{ title: t('musicFeedTab.tabs.forYou') }}
        />
        <Tabs.Screen
          name="MusicFeedFriends"
          component={MusicFeedFriendsTabScreen}
          options={{ title: t('musicFeedTab.tabs.friends') }}
        />
      </Tabs.Navigator>
      <FootFade />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Color.BLACK_90_SOLID },
  scene: { backgroundColor: Color.BLACK_90_SOLID },
});
