import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

const SHOWN_TABS = 2;

interface Props extends Pick<MaterialTopTabBarProps, 'state' | 'descriptors' | 'navigation'> {
  /** By the route's name, as it is shown. */
  countsByRoute?: { [route: string]: string | undefined };
  inactiveCountBackgroundColor?: string;
}

/** The two halves of a main tab, as buttons with their counts. */
export function TopTabBar({
  state,
  descriptors,
  navigation,
  countsByRoute = {},
  inactiveCountBackgroundColor = Color.BLACK_50,
}: Props) {
  return (
    <View role="tablist" style={styles.bar}>
      {state.routes.slice(0, SHOWN_TABS).map((route, index) => {
        const isSelected = state.index === index;
        const count = countsByRoute[route.name];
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
            haptic="selection"
            onPress={press}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
            style={[styles.tab, isSelected && styles.selected]}
          >
            <OBText variant="14BoldParagraph" color={isSelected ? Color.BLACK_90_SOLID : Color.WHITE_80}>
              {descriptors[route.key]?.options.title ?? route.name}
            </OBText>
            {!!count && (
              <View
                style={[
                  styles.count,
                  { backgroundColor: isSelected ? Color.RED : inactiveCountBackgroundColor },
                ]}
              >
                <OBText variant="10BoldParagraph" style={styles.digits}>
                  {count}
                </OBText>
              </View>
            )}
          </PressableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  tab: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 40,
    backgroundColor: Color.WHITE_10,
  },
  selected: { backgroundColor: Color.WHITE_95_SOLID },
  count: {
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 8,
  },
  digits: { fontVariant: ['tabular-nums'] },
});
