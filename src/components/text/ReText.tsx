import { TextInput, type StyleProp, type TextInputProps, type TextStyle } from 'react-native';
import Animated, { useAnimatedProps, type SharedValue } from 'react-native-reanimated';

import { Color } from '#/theme/Color';
import { FontStyles, MAX_FONT_SIZE_MULTIPLIER, type TextVariant } from '#/theme/FontStyles';

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

interface Props extends Omit<TextInputProps, 'value' | 'defaultValue' | 'style'> {
  text: SharedValue<string>;
  /** Says what the value is, since a screen reader announces it as a field. */
  accessibilityLabel: string;
  variant?: TextVariant;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** Shows an animated value without involving the script thread, which only a text field can do. */
export function ReText({
  text,
  accessibilityLabel,
  variant = '14RegularParagraph',
  color = Color.WHITE_95_SOLID,
  style,
  ...props
}: Props) {
  const animatedProps = useAnimatedProps(() => ({ text: text.get(), defaultValue: text.get() }) as object);
  return (
    <AnimatedTextInput
      editable={false}
      focusable={false}
      pointerEvents="none"
      accessibilityLabel={accessibilityLabel}
      underlineColorAndroid={Color.TRANSPARENT}
      maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
      {...props}
      defaultValue={text.get()}
      animatedProps={animatedProps}
      style={[{ padding: 0 }, FontStyles[variant], { color }, style]}
    />
  );
}
