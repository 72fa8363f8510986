import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Icon } from '#/components/icons/Icon';
import { steppable } from '#/components/inputs/steppable';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { hapticFeedback } from '#/platform/haptics';
import { clamp } from '#/utils/clamp';
import { MAX_RATING, rateByDrag, rateByTap, STAR_GAP, STAR_WIDTH, STARS_WIDTH } from './starRating';

interface Props {
  rating: number | null;
  onPress(rating: number): void;
}

const FADED_OPACITY = 0.3;
const STARS = Array.from({ length: MAX_RATING }, (_, index) => index + 1);
const playHaptic = () => hapticFeedback('impactLight');

/** Five stars to tap and to drag over, in halves. */
export function PressableRatingStars({ rating, onPress }: Props) {
  const { t } = useLocalization();
  const shown = useSharedValue(rating ?? 0);
  const isDragged = useSharedValue(false);
  useEffect(() => shown.set(rating ?? 0), [rating, shown]);

  useAnimatedReaction(
    () => shown.get(),
    (now, before) => {
      if (isDragged.get() && before !== null && now !== before) scheduleOnRN(playHaptic);
    },
  );

  const drag = Gesture.Pan()
    .activeOffsetX([-4, 4])
    .onStart(({ x }) => {
      isDragged.set(true);
      shown.set(rateByDrag(x));
    })
    .onUpdate(({ x }) => shown.set(rateByDrag(x)))
    .onEnd(() => scheduleOnRN(onPress, shown.get()))
    .onFinalize(() => isDragged.set(false));
  const tap = Gesture.Tap().onEnd(({ x }) => {
    shown.set(rateByTap(x, shown.get()));
    scheduleOnRN(playHaptic);
    scheduleOnRN(onPress, shown.get());
  });

  return (
    <GestureDetector gesture={Gesture.Exclusive(drag, tap)}>
      <View
        {...steppable((step) => onPress(clamp((rating ?? 0) + step / 2, 0, MAX_RATING)))}
        aria-label={t('labels.rating')}
        aria-valuemin={0}
        aria-valuemax={MAX_RATING}
        aria-valuenow={rating ?? 0}
        aria-valuetext={t('labels.stars', { rating: rating ?? 0, most: MAX_RATING })}
        style={styles.row}
      >
        {STARS.map((star) => (
          <Star key={star} star={star} shown={shown} />
        ))}
      </View>
    </GestureDetector>
  );
}

function Star({ star, shown }: { star: number; shown: SharedValue<number> }) {
  const rWhole = useAnimatedStyle(() => ({ opacity: shown.get() >= star ? 1 : FADED_OPACITY }));
  const rHalf = useAnimatedStyle(() => ({ opacity: shown.get() >= star - 0.5 ? 1 : 0 }));
  return (
    <View style={styles.star}>
      <Animated.View style={rWhole}>
        <Icon name="star" size={STAR_WIDTH} />
      </Animated.View>
      <Animated.View style={[styles.half, rHalf]}>
        <Icon name="star" size={STAR_WIDTH} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: STARS_WIDTH, flexDirection: 'row', gap: STAR_GAP },
  star: { width: STAR_WIDTH },
  half: { position: 'absolute', width: STAR_WIDTH / 2, overflow: 'hidden' },
});
