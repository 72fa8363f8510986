import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';

interface Props {
  label: string;
  onPress(): void;
  iconName: IconName;
  /** For grounds on which white can't be seen. */
  iconColor?: string;
  backgroundColor?: string;
  /** In place of the colour. */
  linearGradientProps?: LinearGradientProps;
  isLoading?: boolean;
  analytics: { share_channel: string; quiz_subject_key?: string };
}

/**
 * One way to share: a disc with its name below. It can't be pressed while the shared picture is being made.
 */
export function ShareButton({
  label,
  onPress,
  iconName,
  iconColor = Color.WHITE,
  backgroundColor,
  linearGradientProps,
  isLoading = false,
  analytics,
}: Props) {
  const pulse = usePulse(isLoading);
  return (
    <Animated.View style={pulse}>
      <PressableOpacity
        accessibilityLabel={label.replace('\n', ' ')}
        aria-busy={isLoading}
        disabled={isLoading}
        onPress={() => {
          Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_SHARE_BUTTON_CLICKED, analytics);
          onPress();
        }}
        style={styles.button}
      >
        <View style={[styles.disc, { backgroundColor }]}>
          {linearGradientProps && <LinearGradient {...linearGradientProps} style={StyleSheet.absoluteFill} />}
          <Icon name={iconName} size={40} color={iconColor} />
        </View>
        <OBText variant="12RegularParagraph" color={Color.WHITE_50} align="center">
          {label}
        </OBText>
      </PressableOpacity>
    </Animated.View>
  );
}

function usePulse(isLoading: boolean) {
  const opacity = useSharedValue(isLoading ? 0.2 : 1);
  useEffect(() => {
    opacity.set(
      isLoading
        ? withRepeat(withTiming(0.5, { duration: 1000 }), -1, true)
        : withTiming(1, { duration: 500 }),
    );
  }, [isLoading, opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 8 },
  disc: { ...disc(72), overflow: 'hidden' },
});
