import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TabBadge } from '#/components/navigation/TabBadge';
import { TopTabBar } from '#/components/navigation/TopTabBar';
import { MainTabScreenHeader } from '#/components/navigation/MainTabScreenHeader';
import { HeaderActivityIcon } from '#/components/navigation/HeaderActivityIcon';
import { HeaderBalanceIcon } from '#/components/navigation/HeaderBalanceIcon';
import { PressableChip } from '#/components/pressables/PressableChip';
import { LargeTitleHeader } from '#/components/navigation/LargeTitleHeader';
import { ScreenHeaderWithHandle } from '#/components/navigation/ScreenHeaderWithHandle';
import { Icon } from '#/components/icons/Icon';
import { ReplyField } from '#/providers/notifications/ReplyField';
import { loadFonts } from '#/platform/fonts';
import { QueryProvider } from '#/providers/api/QueryProvider';
import { PhoneFrame } from '#/platform/frame';
import { LocalizationProvider } from '#/providers/localization/LocalizationProvider';
loadFonts();
const Top = createMaterialTopTabNavigator();
const No = () => <View style={{ flex: 1, gap: 24, padding: 16 }}>
  <View style={{ flexDirection: 'row', gap: 40 }}>{[1, 12, 120].map((n) => <View key={n}><Icon name="tabChats" size={26} /><TabBadge count={n} /></View>)}</View>
  <PressableChip title="Chip" showNotification /><ReplyField onSend={async () => {}} /></View>;
export const AppContainer = () => (
  <GestureHandlerRootView style={{ flex: 1 }}><QueryProvider><SafeAreaProvider><PhoneFrame><LocalizationProvider><NavigationContainer>
    <View style={{ flex: 1, backgroundColor: '#18181b' }}>
      <MainTabScreenHeader leftElement="Messages" rightElement={<><HeaderActivityIcon /><HeaderBalanceIcon /></>} />
      <Top.Navigator tabBar={(p) => <TopTabBar {...p} countsByRoute={{ Messages: '3', Requests: '12' }} />}>
        <Top.Screen name="Messages" component={No} /><Top.Screen name="Requests" component={No} />
      </Top.Navigator>
      <LargeTitleHeader options={{ title: 'Earn' }} />
      <ScreenHeaderWithHandle back={{}} route={{ params: { handle: 'theo.b' } }} options={{}} showBottomBorder />
    </View>
  </NavigationContainer></LocalizationProvider></PhoneFrame></SafeAreaProvider></QueryProvider></GestureHandlerRootView>
);
