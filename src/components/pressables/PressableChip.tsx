import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { UnseenDot } from '#/components/tags/UnseenDot';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import type { TextVariant } from '#/theme/FontStyles';
import { PressableOpacity } from './PressableOpacity';
import { slopOf } from './slopOf';

interface Props {
  title: string;
  active?: boolean;
  size?: 'small' | 'medium' | 'large';
  showNotification?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

const SIZES: Record<
  NonNullable<Props['size']>,
  { variant: TextVariant; height: number; borderRadius: number }
> = {
  small: { variant: '12BoldParagraph', height: 30, borderRadius: 40 },
  medium: { variant: '14RegularParagraph', height: 33, borderRadius: 40 },
  large: { variant: '14RegularParagraph', height: 49, borderRadius: 12 },
};

export function PressableChip({
  title,
  active = false,
  size = 'small',
  showNotification,
  disabled,
  onPress,
  style,
  titleStyle,
}: Props) {
  const { variant, ...shape } = SIZES[size];
  return (
    <PressableOpacity
      aria-pressed={active}
      disabled={disabled}
      haptic="selection"
      hitSlop={slopOf(shape.height)}
      onPress={onPress}
      style={[styles.chip, shape, active && styles.active, style]}
    >
      <OBText
        variant={variant}
        color={active ? Color.BLACK : size === 'large' ? Color.WHITE_95_SOLID : Color.WHITE_50}
        numberOfLines={1}
        style={titleStyle}
      >
        {title}
      </OBText>
      {showNotification && <UnseenDot />}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    backgroundColor: Color.WHITE_10,
  },
  active: { backgroundColor: Color.WHITE_95_SOLID },
});
