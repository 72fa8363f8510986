import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Color } from '#/theme/Color';

interface Props {
  style?: StyleProp<ViewStyle>;
  /** Only shows the gift icon. */
  collapsed?: boolean;
}

const ENTERS_AFTER_MS = 1000;
const COLLAPSE_MS = 220;
const AWAY = 60;

/** Leads to the event's prizes. */
export function WorldCupSeePrizesChip({ style, collapsed = false }: Props) {
  const { t } = useLocalization();
  const entered = useSharedValue(0);
  const expanded = useSharedValue(collapsed ? 0 : 1);
  const [labelWidth, setLabelWidth] = useState(0);

  useEffect(() => entered.set(withDelay(ENTERS_AFTER_MS, withSpring(1))), [entered]);
  useEffect(
    () => expanded.set(withTiming(collapsed ? 0 : 1, { duration: COLLAPSE_MS })),
    [collapsed, expanded],
  );

  const entrance = useAnimatedStyle(() => ({
    opacity: Math.min(1, entered.get()),
    transform: [{ translateX: (1 - entered.get()) * AWAY }],
  }));
  const pill = useAnimatedStyle(() => ({
    paddingHorizontal: 12 + 4 * expanded.get(),
    gap: 6 * expanded.get(),
  }));
  const room = useAnimatedStyle(() =>
    labelWidth
      ? { width: labelWidth * expanded.get(), opacity: expanded.get() }
      : { opacity: expanded.get() },
  );

  return (
    <Animated.View style={[entrance, style]}>
      <PressableOpacity
        testID="world-cup-see-prizes-chip"
        accessibilityLabel={t('musicQuiz.worldCup.seePrizes.label')}
        haptic="selection"
        hitSlop={12}
        onPress={() => openOverTabs('WorldCupPrizes')}
      >
        <Animated.View style={[styles.pill, pill]}>
          <OBText variant="13MonoButton">{t('musicQuiz.worldCup.seePrizes.icon')}</OBText>
          <Animated.View style={[styles.labelRoom, room]}>
            <View
              style={styles.label}
              onLayout={({ nativeEvent }) => setLabelWidth((known) => known || nativeEvent.layout.width)}
            >
              <OBText variant="13MonoButton" numberOfLines={1}>
                {t('musicQuiz.worldCup.seePrizes.label')}
              </OBText>
            </View>
          </Animated.View>
        </Animated.View>
      </PressableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 48,
    backgroundColor: Color.BLUE,
  },
  labelRoom: { overflow: 'hidden' },
  // As wide as its text, however little room is left.
  label: { alignSelf: 'flex-start', flexShrink: 0 },
});
