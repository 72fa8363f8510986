import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { APPEAR, LEAVE } from '#/theme/motion';

interface TemporaryUINotificationProps {
  notification: string;
  /** Called with an empty string when the notice has been up long enough. */
  setNotification(notification: string): void;
  theme?: 'dark' | 'light';
  timeout?: number;
  lightThemeBackgroundColor?: string;
}

/** A short notice over the middle of the screen that goes by itself. */
export function TemporaryUINotification({
  notification,
  setNotification,
  theme = 'dark',
  timeout = 1500,
  lightThemeBackgroundColor = Color.WHITE_20,
}: TemporaryUINotificationProps) {
  const clear = useEffectEvent(() => setNotification(''));
  useEffect(() => {
    if (!notification) return;
    const timer = setTimeout(() => clear(), timeout);
    return () => clearTimeout(timer);
  }, [notification, timeout]);

  if (!notification) return null;
  return (
    <Animated.View
      entering={APPEAR}
      exiting={LEAVE}
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, styles.screen]}
    >
      <ObluneBlurView role="status" aria-live="polite" intensity={100} tint="dark" style={styles.chip}>
        <View
          style={[
            styles.ground,
            { backgroundColor: theme === 'light' ? lightThemeBackgroundColor : Color.WHITE_10 },
          ]}
        >
          <OBText variant="14BoldParagraph" align="center">
            {notification}
          </OBText>
        </View>
      </ObluneBlurView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', zIndex: 1 },
  chip: { maxWidth: '80%', borderRadius: 20, borderCurve: 'continuous', overflow: 'hidden' },
  ground: { paddingHorizontal: 20, paddingVertical: 12 },
});
