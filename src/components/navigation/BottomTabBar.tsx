import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TabName } from '#/navigation/openInTab';
import { PLAYER_BOTTOM_TABS_GAP, TAB_BAR_HEIGHT } from '#/navigation/tabBarMetrics';
import { useNotchHeight } from '#/hooks/navigation/useBottomTabBarHeight';
import { Color } from '#/theme/Color';
import { BottomTabBarItem } from './BottomTabBarItem';

export interface TabExtras {
  count?: number;
  onLongPress?: () => void;
}

interface Props extends BottomTabBarProps {
  extras?: { [Tab in TabName]?: TabExtras };
  /** What floats above the bar, from the lowest up. */
  children?: ReactNode;
}

/**
 * Lies over the lower end of the screens, which leave room for the bar itself. Otherwise what floats above it
 * would get no touches on Android.
 */
export function BottomTabBar({ state, navigation, extras = {}, children }: Props) {
  const paddingBottom = useNotchHeight();
  return (
    <View pointerEvents="box-none" style={styles.area}>
      <View pointerEvents="box-none" style={styles.floating}>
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
  area: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 1 },
  // What floats casts its shadow on the bar.
  floating: { zIndex: 1, gap: PLAYER_BOTTOM_TABS_GAP, flexDirection: 'column-reverse' },
  bar: {
    flexDirection: 'row',
    minHeight: TAB_BAR_HEIGHT,
    paddingHorizontal: 12,
    backgroundColor: Color.BLACK_90_SOLID,
  },
});
