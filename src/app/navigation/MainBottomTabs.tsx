import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useAtomValue } from 'jotai';
import type { ViewStyle } from 'react-native';

import { useNavigateDailyRewardsScreen } from '#/hooks/credits/useNavigateDailyRewardsScreen';
import { BottomChipHeightContext } from '#/hooks/lists/useContentBottomPadding';
import { useBottomTabBarHeight } from '#/hooks/navigation/useBottomTabBarHeight';
import { useFloatingRoom } from '#/hooks/navigation/useFloatingRoom';
import { useWorldCupIntroSheet } from '#/hooks/quiz/useWorldCupIntroSheet';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { MainTabsParamList } from '#/navigation/routes';
import { IsAdsConsentGivenAtom } from '#/states/Ads/isAdsConsentGivenAtom';
import { MainTabBar } from './MainTabBar';
import { TAB_STACKS } from './tabStacks';
import { useAskForNotifications } from './useAskForNotifications';
import { useMainTabsStartupModals } from './useMainTabsStartupModals';

const Tabs = createBottomTabNavigator<MainTabsParamList>();

const renderTabBar = (props: BottomTabBarProps) => <MainTabBar {...props} />;

/** Browsers would go on drawing the other tabs, and lead the keyboard through them. */
const COVERED = { contentVisibility: 'hidden' } as ViewStyle;

/** What opens by itself once the tabs are there. */
function StartupModals() {
  const isAdsConsentKnown = useAtomValue(IsAdsConsentGivenAtom) !== null;
  const isAsked = useAskForNotifications();
  const { openWorldCupIntroSheet } = useWorldCupIntroSheet();
  const { navigateToDailyRewardsScreen } = useNavigateDailyRewardsScreen();
  useMainTabsStartupModals({
    isAdsConsentKnown: isAdsConsentKnown && isAsked,
    openWorldCupIntroSheet,
    openDailyPlacementBottomSheet: navigateToDailyRewardsScreen,
  });
  return null;
}

export function MainBottomTabs() {
  const hasProfile = useActiveProfileId() !== undefined;
  const paddingBottom = useBottomTabBarHeight();
  const floatingRoom = useFloatingRoom();
  if (!hasProfile) return null;
  return (
    <BottomChipHeightContext value={floatingRoom}>
      <StartupModals />
      <Tabs.Navigator
        tabBar={renderTabBar}
        screenOptions={({ route, navigation }) => {
          const { routes, index } = navigation.getState();
          return {
            headerShown: false,
            // It still lies at the bottom. The Tab key would only get there after the whole feed.
            tabBarPosition: 'top',
            sceneStyle: [{ paddingBottom }, routes[index]?.key !== route.key && COVERED],
          };
        }}
      >
        {TAB_STACKS.map(({ name, component }) => (
          <Tabs.Screen key={name} name={name} component={component} />
        ))}
      </Tabs.Navigator>
    </BottomChipHeightContext>
  );
}
