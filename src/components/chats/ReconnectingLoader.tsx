import { useAtomValue } from 'jotai';
import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { ScreenWidth } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { DisplayReconnectingLoader } from '#/states/Chat/chatAtoms';
import { Color } from '#/theme/Color';
import { APPEAR, LEAVE } from '#/theme/motion';

const SWEEP: CSSAnimationProperties = {
  animationName: {
    from: { transform: [{ translateX: -ScreenWidth }] },
    to: { transform: [{ translateX: ScreenWidth }] },
  },
  animationDuration: 1000,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
};

/** A line that sweeps along an edge while the chat has no connection. */
export function ReconnectingLoader({ position }: { position: 'top' | 'bottom' }) {
  const { t } = useLocalization();
  if (!useAtomValue(DisplayReconnectingLoader)) return null;
  return (
    <Animated.View
      role="status"
      aria-live="polite"
      aria-label={t('labels.reconnecting')}
      pointerEvents="none"
      entering={APPEAR}
      exiting={LEAVE}
      style={[styles.edge, position === 'top' ? styles.top : styles.bottom]}
    >
      <Animated.View style={[styles.line, SWEEP]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  edge: { position: 'absolute', left: 0, right: 0, height: 1, overflow: 'hidden' },
  top: { top: 0 },
  bottom: { bottom: 0 },
  line: { width: ScreenWidth, height: 1, backgroundColor: Color.WHITE_80 },
});
