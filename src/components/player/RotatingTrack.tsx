import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { Icon } from '#/components/icons/Icon';
import { useActivePlayable, useOptimisticPlaying } from '#/hooks/player/useAudioPlayerState';
import { CHIP_HEIGHT } from '#/navigation/tabBarMetrics';
import { useReducedMotion } from '#/platform/reduced-motion';
import { Color } from '#/theme/Color';

const TURN: CSSAnimationProperties = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 3000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
};

/** A record that turns while the queue plays, and stops where it is. */
export function RotatingTrack() {
  const isPlaying = useOptimisticPlaying();
  const isInFront = useIsFocused();
  const isStill = useReducedMotion();
  const turning = { animationPlayState: isPlaying && isInFront ? 'running' : 'paused' } as const;
  if (!useActivePlayable()?.itemReleaseId) return null;
  return (
    <Animated.View style={[styles.disc, !isStill && TURN, turning]}>
      <Icon name="vinyl" size={CHIP_HEIGHT} color={Color.WHITE} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CHIP_HEIGHT / 2,
    backgroundColor: Color.BLACK,
  },
});
