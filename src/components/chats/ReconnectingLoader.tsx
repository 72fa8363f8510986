import { useAtomValue } from 'jotai';
import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { OBText } from '#/components/text/OBText';
import { ReadOut } from '#/components/text/ReadOut';
import { ScreenWidth } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { DisplayReconnectingLoader } from '#/states/Chat/chatAtoms';
import { Color, TRANSPARENT_TEXT_COLOR } from '#/theme/Color';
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
      pointerEvents="none"
      entering={APPEAR}
      exiting={LEAVE}
      style={[styles.edge, position === 'top' ? styles.top : styles.bottom]}
    >
      <Animated.View style={[styles.line, SWEEP]} />
      {/* Beside the line: whatever moves in a live region has Android read it out again. */}
      <ReadOut role="status" style={styles.spoken}>
        <OBText color={TRANSPARENT_TEXT_COLOR}>{t('labels.reconnecting')}</OBText>
      </ReadOut>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  edge: { position: 'absolute', left: 0, right: 0, height: 1, overflow: 'hidden' },
  top: { top: 0 },
  bottom: { bottom: 0 },
  spoken: { position: 'absolute' },
  line: { width: ScreenWidth, height: 1, backgroundColor: Color.WHITE_80 },
});
