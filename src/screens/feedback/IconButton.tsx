import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL } from '#/theme/spacing';

interface IconButtonProps {
  icon: IconName;
  size?: number;
  label?: string;
  theme?: 'light' | 'dark';
  disabled?: boolean;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
}

const THEMES = {
  light: { ground: Color.WHITE_95_SOLID, content: Color.BLACK_90_SOLID },
  dark: { ground: Color.BLACK_90_SOLID, content: Color.WHITE_95_SOLID },
};

/** A pill with an icon and usually a word. */
export function IconButton({
  icon,
  size = 16,
  label,
  theme = 'light',
  disabled,
  onPress,
  style,
}: IconButtonProps) {
  const { ground, content } = THEMES[theme];
  return (
    <PressableOpacity
      disabled={disabled}
      style={[styles.pill, { backgroundColor: ground }, style]}
      onPress={onPress}
    >
      <Icon name={icon} size={size} color={content} />
      {!!label && (
        <OBText variant="14BoldParagraph" color={content} numberOfLines={1}>
          {label}
        </OBText>
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING_HORIZONTAL[10],
    paddingHorizontal: SPACING_HORIZONTAL[8],
    borderRadius: 40,
  },
});
