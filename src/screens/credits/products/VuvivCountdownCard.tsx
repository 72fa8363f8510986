import { StyleSheet, View } from 'react-native';
import { useDerivedValue, type SharedValue } from 'react-native-reanimated';

import { CircularProgress } from '#/components/effects/CircularProgress';
import { OBText } from '#/components/text/OBText';
import { ReText } from '#/components/text/ReText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { padDigits } from '#/utils/padDigits';

export const VUVIV_CIRCULAR_PROGRESS_GRADIENT = { startColor: '#FF1D86', endColor: '#FF66A5' };

interface Props {
  percentage: SharedValue<number>;
  secondsLeft: SharedValue<number>;
}

export function VuvivCountdownCard({ percentage, secondsLeft }: Props) {
  const { t } = useLocalization();
  const time = useDerivedValue(
    () => `${padDigits((secondsLeft.get() % 3600) / 60)}:${padDigits(secondsLeft.get() % 60)}`,
  );
  return (
    <Appearing style={styles.card}>
      <CircularProgress
        percentage={percentage}
        radius={10}
        strokeWidth={8}
        circleColor={Color.BLACK_20}
        progressGradient={VUVIV_CIRCULAR_PROGRESS_GRADIENT}
      />
      <View style={styles.texts}>
        <ReText
          text={time}
          accessibilityLabel={t('vuviv.active.card.title')}
          variant="16BoldParagraph"
          color={Color.BLACK_90_SOLID}
          style={styles.time}
        />
        <OBText variant="16BoldParagraph" color={Color.BLACK_90_SOLID}>
          {t('vuviv.active.card.title')}
        </OBText>
      </View>
    </Appearing>
  );
}

const styles = StyleSheet.create({
  card: {
    height: 72,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_95_SOLID,
  },
  texts: { flexDirection: 'row', alignItems: 'center' },
  // Slightly wider than its digits, which makes the space before the next word.
  time: { width: 48, fontVariant: ['tabular-nums'] },
});
