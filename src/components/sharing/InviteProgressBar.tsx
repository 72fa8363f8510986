import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { clamp } from '#/utils/clamp';

/** In percent: the least that is shown, even at zero. */
const SLIVER = 3.65;
const SLIDE = { duration: 300 };

interface Props {
  current: number;
  required: number;
  animated?: boolean;
  trackStyle?: StyleProp<ViewStyle>;
  fillStyle?: StyleProp<ViewStyle>;
}

/** How many of the friends who are needed have joined. */
export function InviteProgressBar({ current, required, animated = true, trackStyle, fillStyle }: Props) {
  const { t } = useLocalization();
  const count = clamp(current, 0, Math.max(required, 0));
  const target = Math.max(required > 0 ? (count / required) * 100 : 0, SLIVER);
  const width = useSharedValue(SLIVER);
  useEffect(() => width.set(animated ? withTiming(target, SLIDE) : target), [animated, target, width]);
  const widthStyle = useAnimatedStyle(() => ({ width: `${width.get()}%` }));
  return (
    <View
      role="progressbar"
      aria-label={t('inviteFriendsSheet.invitesLabel')}
      aria-valuemin={0}
      aria-valuemax={required}
      aria-valuenow={count}
      style={[styles.track, trackStyle]}
    >
      <Animated.View style={[styles.fill, widthStyle, fillStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 12, borderRadius: 20, overflow: 'hidden', backgroundColor: Color.WHITE_10 },
  fill: { height: 12, borderRadius: 20, backgroundColor: Color.GREEN },
});
