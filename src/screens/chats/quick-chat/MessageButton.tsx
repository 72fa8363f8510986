import { useEffect, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import {
  MESSAGE_BUTTON_BORDER_RADIUS,
  MESSAGE_BUTTON_HEIGHT,
  MESSAGE_BUTTON_WIDTH,
  messageButtonGlow,
} from '#/components/blast/blastCard';
import { OBText } from '#/components/text/OBText';
import { hapticFeedback } from '#/platform/haptics';
import { Color } from '#/theme/Color';

const SCALES = {
  selected: { rest: 1, pressed: 0.94 },
  unselected: { rest: 0.8, pressed: 0.74 },
};

interface Props {
  isSelected: boolean;
  /** Not called for the button that is chosen already. */
  onPress(): void;
  label: string;
  icon: ReactNode;
  backgroundColor: string;
  textColor: string;
  footer?: ReactNode;
}

/** A way of sending; the chosen one is larger and glows. */
export function MessageButton({
  isSelected,
  onPress,
  label,
  icon,
  backgroundColor,
  textColor,
  footer,
}: Props) {
  const scales = SCALES[isSelected ? 'selected' : 'unselected'];
  const scale = useSharedValue(scales.rest);
  const { rest } = scales;
  useEffect(() => scale.set(withTiming(rest)), [scale, rest]);
  const size = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  const release = () => {
    hapticFeedback('selection');
    if (!isSelected) onPress();
  };
  return (
    <Animated.View style={size}>
      <Pressable
        role="radio"
        aria-checked={isSelected}
        accessibilityState={{ checked: isSelected }}
        onPressIn={() => scale.set(withTiming(scales.pressed))}
        onPressOut={() => scale.set(withTiming(rest))}
        onPress={release}
        style={[styles.button, { backgroundColor }, isSelected && messageButtonGlow(backgroundColor)]}
      >
        <OBText variant="18BoldParagraph" color={textColor}>
          {label}
        </OBText>
        <View style={[styles.icon, !!footer && styles.aboveFooter]}>{icon}</View>
        {footer && <View style={styles.footer}>{footer}</View>}
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: {
    width: MESSAGE_BUTTON_WIDTH,
    height: MESSAGE_BUTTON_HEIGHT,
    padding: 8,
    borderRadius: MESSAGE_BUTTON_BORDER_RADIUS,
    borderCurve: 'continuous',
  },
  icon: {
    position: 'absolute',
    top: 34,
    alignSelf: 'center',
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
  },
  aboveFooter: { top: 26 },
  // Small letters need a darker ground than the card's.
  footer: {
    position: 'absolute',
    left: 6,
    right: 6,
    bottom: 6,
    alignItems: 'center',
    paddingVertical: 4,
    borderRadius: 10,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_20,
  },
});
