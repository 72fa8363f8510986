import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { Animated, StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useFrame } from '#/platform/frame';
import { Color } from '#/theme/Color';

/** Can still be read. */
const AT_REST = 0.5;

/** The names of the feed's lists, with a line that follows the finger from one to the other. */
export function MusicFeedTopTabBar({ state, descriptors, navigation, position }: MaterialTopTabBarProps) {
  const { width } = useFrame();
  const inputRange = state.routes.map((_, index) => index);
  const tabWidth = width / state.routes.length;
  return (
    <View role="tablist" style={styles.bar}>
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
        const opacity = position.interpolate({
          inputRange,
          outputRange: inputRange.map((place) => (place === index ? 1 : AT_REST)),
        });
        return (
          <Animated.View key={route.key} style={[styles.tab, { opacity }]}>
            <PressableOpacity
              role="tab"
              aria-selected={isSelected}
              haptic="selection"
              onPress={press}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              style={styles.button}
            >
              <OBText variant="16BoldParagraph">{descriptors[route.key]?.options.title ?? route.name}</OBText>
            </PressableOpacity>
          </Animated.View>
        );
      })}
      <Animated.View
        style={[
          styles.line,
          {
            width: tabWidth,
            transform: [
              {
                translateX: position.interpolate({
                  inputRange,
                  outputRange: inputRange.map((place) => place * tabWidth),
                }),
              },
            ],
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, height: 35 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    height: 1,
    backgroundColor: Color.WHITE_95_SOLID,
    pointerEvents: 'none',
  },
});
