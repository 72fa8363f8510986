import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

const GROW = { duration: 200 };
/** Beside the button while it shows. */
const GAP = 8;

interface Props {
  isSubmitButtonVisible: boolean;
  onPress(): void;
  size: number;
  disabled?: boolean;
  isLoading?: boolean;
  backgroundColor?: string;
  iconColor?: string;
}

/** The round button that grows in once there is something to send. */
export function MessageSubmitButton({
  isSubmitButtonVisible,
  onPress,
  size,
  disabled,
  isLoading = false,
  backgroundColor = Color.WHITE_5,
  iconColor = Color.WHITE_95_SOLID,
}: Props) {
  const { t } = useLocalization();
  const growth = useAnimatedStyle(() => ({
    width: withTiming(isSubmitButtonVisible ? size : 0, GROW),
    marginLeft: withTiming(isSubmitButtonVisible ? GAP : 0, GROW),
    opacity: withTiming(isSubmitButtonVisible ? 1 : 0, GROW),
  }));
  return (
    <Animated.View
      aria-hidden={!isSubmitButtonVisible}
      pointerEvents={isSubmitButtonVisible ? 'auto' : 'none'}
      style={[styles.frame, { height: size, borderRadius: size / 2 }, growth]}
    >
      <PressableOpacity
        haptic="impactMedium"
        accessibilityLabel={t('labels.send')}
        focusable={isSubmitButtonVisible}
        disabled={disabled || isLoading || !isSubmitButtonVisible}
        onPress={onPress}
        style={[styles.button, { width: size, height: size, backgroundColor }]}
      >
        {isLoading ? (
          <ObluneActivityIndicator size="small" color={iconColor} />
        ) : (
          <Icon name="rightArrow" size={16} color={iconColor} />
        )}
      </PressableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  button: { alignItems: 'center', justifyContent: 'center' },
});
