/*
 * Gathers what moves or depends on layers: animations, progress rings, shimmers, blur over a photo
 * and glowing edges. Several are shown beside their resting variant, so that the still and the
 * moving form can be compared. Only the rings need a value of their own, which is why they have a
 * small component.
 */
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { CircularProgress } from '#/components/effects/CircularProgress';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { RepeatedLinesAnimation } from '#/components/effects/RepeatedLinesAnimation';
import { Shimmer } from '#/components/effects/Shimmer';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { FullScreenObluneEdges } from '#/components/layout/FullScreenObluneEdges';
import { OBText } from '#/components/text/OBText';
import { ShimmerText } from '#/components/text/ShimmerText';
import { Color } from '#/theme/Color';

/**
 * A component for each ring gives each its own shared value, as hooks must not be called inside
 * the map callback below.
 */
function Ring({ percentage }: { percentage: number }) {
  // CircularProgress is given a shared value and not a number. The argument is only the starting
  // value: a changed prop on a mounted ring would not reach it. The rings are keyed by percentage,
  // so another number mounts a new ring instead.
  const value = useSharedValue(percentage);
  return (
    <CircularProgress
      percentage={value}
      radius={20}
      strokeWidth={4}
      progressGradient={{ startColor: Color.BLUE, endColor: Color.PINK }}
    />
  );
}

/**
 * The rings cover both ends, 0 and 100, and a barely begun 3. The blur views are children of the
 * photo, so there is something behind them to blur, at three strengths. The edges sit in a box of
 * fixed height, which bounds the space they get.
 */
export const Moving = () => (
  <View style={styles.section}>
    <View style={styles.row}>
      <LottieIcon source={require('#/assets/motion/splash.json')} />
      <RepeatedLinesAnimation />
      <RepeatedLinesAnimation isActive={false} itemWidth={2} />
      <RepeatedLinesAnimation isAnimated={false} />
    </View>
    <View style={styles.row}>
      {[0, 3, 64, 100].map((percentage) => (
        <Ring key={percentage} percentage={percentage} />
      ))}
    </View>
    <View style={styles.row}>
      <Shimmer color={Color.WHITE_20}>
        <View style={{ width: 120, height: 40, borderRadius: 8, backgroundColor: Color.WHITE_10 }} />
      </Shimmer>
      <ShimmerText variant="20BoldParagraph">Say hello</ShimmerText>
    </View>
    <ObluneImage
      source={`${globalThis.location?.origin}/files/photos/01-front-row.svg`}
      style={{ height: 200, borderRadius: 16, padding: 16, gap: 12, alignItems: 'flex-start' }}
      optimizedSize="sm"
    >
      {[20, 60, 100].map((intensity) => (
        <ObluneBlurView key={intensity} intensity={intensity} style={{ padding: 12, borderRadius: 12 }}>
          <OBText variant="14BoldParagraph">Behind glass of {intensity}</OBText>
        </ObluneBlurView>
      ))}
    </ObluneImage>
    <View style={{ height: 200 }}>
      <FullScreenObluneEdges color={Color.WHITE_20} padding={-30} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
});
