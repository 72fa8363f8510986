import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useBottomTabBarHeight, useNotchHeight } from '#/hooks/navigation/useBottomTabBarHeight';
import type { MainTabsParamList } from '#/navigation/routes';
import { Color } from '#/theme/Color';

const ICON_SIZE = 26;

const ICONS: Record<keyof MainTabsParamList, IconName> = {
  MusicFeedStack: 'tabMusicFeed',
  HomeStack: 'tabHome',
  ChatsStack: 'tabChats',
  MusicQuizStack: 'tabMusicQuiz',
  ActivityStack: 'tabActivity',
};

export function BottomTabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const height = useBottomTabBarHeight();
  const paddingBottom = useNotchHeight();
  return (
    <View role="tablist" style={[styles.bar, { height, paddingBottom }]}>
      {state.routes.map((route, index) => {
        const isSelected = state.index === index;
        const press = () => {
          const { defaultPrevented } = navigation.emit({
            type: 'tabPress',
            target: route.key,
            canPreventDefault: true,
          });
          if (!isSelected && !defaultPrevented) navigation.navigate(route.name, route.params);
        };
        return (
          <PressableOpacity
            key={route.key}
            role="tab"
            aria-selected={isSelected}
            aria-label={descriptors[route.key]?.options.title}
            onPress={press}
            style={styles.tab}
          >
            <Icon
              name={ICONS[route.name as keyof MainTabsParamList]}
              size={ICON_SIZE}
              color={isSelected ? Color.WHITE_95_SOLID : Color.WHITE_50}
            />
          </PressableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: Color.BLACK_90_SOLID },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
