import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useNotchHeight } from '#/hooks/navigation/useBottomTabBarHeight';
import type { TabName } from '#/navigation/openInTab';
import { PLAYER_BOTTOM_TABS_GAP, TAB_BAR_HEIGHT } from '#/navigation/tabBarMetrics';
import { Color } from '#/theme/Color';
import { ChatsTabIcon } from './ChatsTabIcon';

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

const ICON_SIZE = 26;

/** What screen readers say, and the icon at rest and while the tab is open. */
const TABS: Record<TabName, [label: string, atRest: IconName, selected: IconName]> = {
  MusicFeedStack: ['Feed', 'tabMusicFeed', 'tabMusicFeedSelected'],
  HomeStack: ['Home', 'tabHome', 'tabHomeSelected'],
  ChatsStack: ['Chats', 'tabChats', 'tabChatsSelected'],
  MusicQuizStack: ['Quiz', 'tabMusicQuiz', 'tabMusicQuizSelected'],
  ActivityStack: ['Activity', 'tabActivity', 'tabActivitySelected'],
};

interface BarItemProps {
  tab: TabName;
  isSelected: boolean;
  count?: number;
  onPress(): void;
  onLongPress?: () => void;
}

function BottomTabBarItem({ tab, isSelected, count = 0, onPress, onLongPress }: BarItemProps) {
  const [label, atRest, selected] = TABS[tab];
  const TabIcon = tab === 'ChatsStack' ? ChatsTabIcon : Icon;
  return (
    <PressableOpacity
      role="tab"
      aria-selected={isSelected}
      accessibilityLabel={count > 0 ? `${label}, ${count} new` : label}
      haptic="selection"
      hapticLongPress="longPress"
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.item}
    >
      <View>
        <TabIcon
          name={isSelected ? selected : atRest}
          size={ICON_SIZE}
          color={isSelected ? Color.WHITE_95_SOLID : Color.WHITE_50}
        />
        <TabBadge count={count} />
      </View>
    </PressableOpacity>
  );
}

const MOST = 99;

function TabBadge({ count }: { count: number }) {
  if (count <= 0) return null;
  return (
    <View style={styles.badge}>
      <OBText variant="10BoldParagraph" style={styles.count}>
        {count > MOST ? `${MOST}+` : count}
      </OBText>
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
  item: { flex: 1, height: TAB_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    left: 13,
    top: -8,
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 2,
    borderColor: Color.BLACK_90_SOLID,
    backgroundColor: Color.RED,
  },
  count: { fontVariant: ['tabular-nums'] },
});
