import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions, getFocusedRouteNameFromRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TabName } from '#/navigation/openInTab';
import type { TabScreensParamList } from '#/navigation/routes';
import { PLAYER_BOTTOM_TABS_GAP, TAB_BAR_HEIGHT } from '#/navigation/tabBarMetrics';
import { useNotchHeight } from '#/hooks/navigation/useBottomTabBarHeight';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL } from '#/theme/spacing';
import { BottomTabBarItem } from './BottomTabBarItem';
import { FootFade } from './FootFade';

/** Their first screens end above the bar, or draw a fade of their own below what floats over them. */
const UNFADED: string[] = ['MusicFeedStack', 'HomeStack', 'ChatsStack', 'MusicQuizStack'] satisfies TabName[];
const UNFADED_SCREENS: string[] = [
  'MainMusicFeed',
  'MainHome',
  'MainChats',
  'Chatrooms',
  'Profile',
  'MusicQuizTab',
  // What stands at the foot of these is no list that goes on below.
  'Channel',
  'NewMessage',
  'MusicFeedPost',
  'MusicFeedPostReply',
] satisfies (keyof TabScreensParamList)[];

export interface TabExtras {
  /** How many new things wait there. */
  count?: number;
  onLongPress?: () => void;
}

interface Props extends BottomTabBarProps {
  extras?: { [Tab in TabName]?: TabExtras };
  /** What floats above the bar, from the lowest up. */
  children?: ReactNode;
}

/**
 * Lies over the lower end of the screens, which leave room for the bar itself; what floats above it would otherwise
 * take no touches on Android.
 */
export function BottomTabBar({ state, navigation, extras = {}, children }: Props) {
  const paddingBottom = useNotchHeight();
  const open = state.routes[state.index];
  const screen = open && getFocusedRouteNameFromRoute(open);
  const isFaded = screen ? !UNFADED_SCREENS.includes(screen) : !UNFADED.includes(open?.name ?? '');
  return (
    <View pointerEvents="box-none" style={styles.area}>
      <View pointerEvents="box-none" style={styles.floating}>
        {isFaded && <FootFade />}
        {children}
      </View>
      <View role="tablist" style={[styles.bar, { paddingBottom }]}>
        {state.routes.map((route, index) => {
          const isSelected = state.index === index;
          const press = () => {
            const { defaultPrevented } = navigation.emit({
              type: 'tabPress',
              target: route.key,
              canPreventDefault: true,
            });
            if (isSelected || defaultPrevented) return;
            navigation.dispatch({ ...CommonActions.navigate(route.name, route.params), target: state.key });
          };
          const { count, onLongPress } = extras[route.name as TabName] ?? {};
          return (
            <BottomTabBarItem
              key={route.key}
              tab={route.name as TabName}
              isSelected={isSelected}
              count={count}
              onPress={press}
              onLongPress={onLongPress}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  // What floats casts its shadow on the bar.
  floating: { zIndex: 1, gap: PLAYER_BOTTOM_TABS_GAP, flexDirection: 'column-reverse' },
  bar: {
    flexDirection: 'row',
    minHeight: TAB_BAR_HEIGHT,
    paddingHorizontal: SPACING_HORIZONTAL[12],
    backgroundColor: Color.BLACK_90_SOLID,
  },
});
