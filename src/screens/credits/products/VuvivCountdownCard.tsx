import { PixelRatio, StyleSheet, View, type TextStyle } from 'react-native';
import { useDerivedValue, type SharedValue } from 'react-native-reanimated';

import { CircularProgress } from '#/components/effects/CircularProgress';
import { OBText } from '#/components/text/OBText';
import { ReText } from '#/components/text/ReText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { MAX_FONT_SIZE_MULTIPLIER } from '#/theme/FontStyles';
import { padDigits } from '#/utils/padDigits';

const VUVIV_CIRCULAR_PROGRESS_GRADIENT = { startColor: '#FF1D86', endColor: '#FF66A5' };

/** Slightly wider than its digits, which makes the space before the next word. */
const TIME_WIDTH = 48;

interface Props {
  percentage: SharedValue<number>;
  secondsLeft: SharedValue<number>;
}

export function VuvivCountdownCard({ percentage, secondsLeft }: Props) {
  const { t } = useLocalization();
  const fontScale = Math.min(PixelRatio.getFontScale(), MAX_FONT_SIZE_MULTIPLIER);
  return (
    <Appearing style={styles.card}>
      <VuvivScreenCardCircularProgress percentage={percentage} />
      <View style={styles.texts}>
        <AnimatedCountdownText secondsLeft={secondsLeft} textStyle={{ width: TIME_WIDTH * fontScale }} />
        <OBText variant="16BoldParagraph" color={Color.BLACK_90_SOLID}>
          {t('vuviv.active.card.title')}
        </OBText>
      </View>
    </Appearing>
  );
}

const VuvivScreenCardCircularProgress = ({ percentage }: Pick<Props, 'percentage'>) => (
  <CircularProgress
    percentage={percentage}
    radius={10}
    strokeWidth={8}
    circleColor={Color.BLACK_20}
    progressGradient={VUVIV_CIRCULAR_PROGRESS_GRADIENT}
  />
);

interface CountdownProps extends Pick<Props, 'secondsLeft'> {
  textStyle: TextStyle;
}

/** Minutes and seconds, without hours. */
function AnimatedCountdownText({ secondsLeft, textStyle }: CountdownProps) {
  const { t } = useLocalization();
  const text = useDerivedValue(
    () => `${padDigits((secondsLeft.get() % 3600) / 60)}:${padDigits(secondsLeft.get() % 60)}`,
  );
  return (
    <ReText
      text={text}
      accessibilityLabel={t('vuviv.active.card.title')}
      variant="16BoldParagraph"
      color={Color.BLACK_90_SOLID}
      style={[styles.figures, textStyle]}
    />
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
  figures: { fontVariant: ['tabular-nums'] },
});
