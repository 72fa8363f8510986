import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

interface Props {
  label: string;
  /** A short text, as a rule an emoji. */
  icon?: string;
  isSmall?: boolean;
  selected?: boolean;
  onPressTag?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function TagBase({ label, icon, isSmall, selected, onPressTag, containerStyle, textStyle }: Props) {
  const color = selected ? Color.BLACK_90_SOLID : Color.WHITE_95_SOLID;
  return (
    <PressableOpacity
      aria-pressed={onPressTag && !!selected}
      onPress={onPressTag}
      disabled={!onPressTag}
      hitSlop={10}
      style={[styles.tag, { height: isSmall ? 20 : 25 }, selected && styles.selected, containerStyle]}
    >
      <OBText
        variant={isSmall ? '12BoldParagraph' : '14BoldParagraph'}
        color={color}
        numberOfLines={1}
        style={textStyle}
      >
        {label}
        {icon && <OBText variant="12BoldParagraph" color={color}>{` ${icon}`}</OBText>}
      </OBText>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  tag: { justifyContent: 'center', paddingHorizontal: 6, borderRadius: 6, backgroundColor: Color.WHITE_10 },
  selected: { backgroundColor: Color.WHITE_95_SOLID },
});
