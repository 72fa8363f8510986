import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openOverTabs } from '#/navigation/openOverTabs';
import { transition, TransitionView } from '#/platform/transitions';
import { Color } from '#/theme/Color';

interface Props {
  style?: StyleProp<ViewStyle>;
  /** Only shows the gift icon. */
  collapsed?: boolean;
}

const ENTERS_AFTER_MS = 1000;
const AWAY = 60;

export function WorldCupSeePrizesChip({ style, collapsed = false }: Props) {
  const { t } = useLocalization();
  const entered = useSharedValue(0);

  useEffect(() => entered.set(withDelay(ENTERS_AFTER_MS, withSpring(1))), [entered]);

  const entrance = useAnimatedStyle(() => ({
    opacity: Math.min(1, entered.get()),
    transform: [{ translateX: (1 - entered.get()) * AWAY }],
  }));

  return (
    <Animated.View style={[entrance, style]}>
      <PressableOpacity
        testID="world-cup-see-prizes-chip"
        accessibilityLabel={t('musicQuiz.worldCup.seePrizes.label')}
        haptic="selection"
        hitSlop={12}
        onPress={() => openOverTabs('WorldCupPrizes')}
      >
        <View style={styles.pill}>
          <OBText variant="13MonoButton">{t('musicQuiz.worldCup.seePrizes.icon')}</OBText>
          <TransitionView style={[styles.label, collapsed && styles.folded]}>
            <OBText variant="13MonoButton" numberOfLines={1} style={styles.text}>
              {t('musicQuiz.worldCup.seePrizes.label')}
            </OBText>
          </TransitionView>
        </View>
      </PressableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderRadius: 48,
    backgroundColor: Color.BLUE,
  },
  label: { ...transition(['maxWidth', 'opacity'], 220), maxWidth: 160, overflow: 'hidden' },
  folded: { maxWidth: 0, opacity: 0 },
  text: { marginLeft: 6 },
});
