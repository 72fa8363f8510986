import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { ReconnectingLoader } from '#/components/chats/ReconnectingLoader';
import { MainTabScreenHeader } from '#/components/navigation/MainTabScreenHeader';
import { TopTabBar } from '#/components/navigation/TopTabBar';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { STEADY_PAGES } from '#/navigation/steadyPages';
import type { ChatsTabsParamList } from '#/navigation/routes';
import { MATERIAL_TOP_TAB_SWIPE_ENABLED } from '#/navigation/tabBarMetrics';
import { TotalPendingMessageRequestsCount } from '#/states/Chat/chatAtoms';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { MessageRequestsScreen } from './MessageRequestsScreen';
import { MessagesScreen } from './MessagesScreen';
import { MessagingRulesModal } from './MessagingRulesModal';

const Tabs = createMaterialTopTabNavigator<ChatsTabsParamList>();
const MOST_REQUESTS = 30;

const formatRequestsCount = (count: number) =>
  count >= MOST_REQUESTS ? `${MOST_REQUESTS}+` : count > 0 ? String(count) : undefined;

function MessagesTabBar(props: MaterialTopTabBarProps) {
  const requests = useAtomValue(TotalPendingMessageRequestsCount);
  return (
    <View style={styles.bar}>
      <ChatsScreenHeader />
      <TopTabBar {...props} countsByRoute={{ Requests: formatRequestsCount(requests) }} />
    </View>
  );
}

function ChatsScreenHeader() {
  const { t } = useLocalization();
  return (
    <View>
      <MainTabScreenHeader leftElement={t('chats.title')} />
      <ReconnectingLoader position="bottom" />
    </View>
  );
}

const renderTabBar = (props: MaterialTopTabBarProps) => <MessagesTabBar {...props} />;

/** The chats tab: the conversations, and who would like to start one. */
export function MessagesTabNavigator() {
  const { t } = useLocalization();
  return (
    <View style={MainStyles.fill}>
      <Tabs.Navigator {...STEADY_PAGES} tabBar={renderTabBar} screenOptions={MESSAGES_SCREEN_OPTIONS}>
        <Tabs.Screen
          name="Messages"
          component={MessagesScreen}
          options={{ title: t('chats.tabs.messages') }}
        />
        <Tabs.Screen
          name="Requests"
          component={MessageRequestsScreen}
          options={{ title: t('chats.tabs.requests') }}
        />
      </Tabs.Navigator>
      <MessagingRulesModal />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Color.BLACK_90_SOLID },
  scene: { backgroundColor: Color.BLACK_90_SOLID },
});

const MESSAGES_SCREEN_OPTIONS = {
  lazy: true,
  animationEnabled: false,
  swipeEnabled: MATERIAL_TOP_TAB_SWIPE_ENABLED,
  sceneStyle: styles.scene,
};
