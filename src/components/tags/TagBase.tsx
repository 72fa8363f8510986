import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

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
  const look = [styles.tag, { height: isSmall ? 20 : 25 }, selected && styles.selected, containerStyle];
  const text = (
    <OBText
      variant={isSmall ? '12BoldParagraph' : '14BoldParagraph'}
      color={color}
      numberOfLines={1}
      style={textStyle}
    >
      {label}
      {icon && <OBText variant="12BoldParagraph" color={color}>{` ${icon}`}</OBText>}
    </OBText>
  );
  // TalkBack would call a button that can't be pressed disabled.
  if (!onPressTag) return <View style={look}>{text}</View>;
  return (
    <PressableOpacity aria-pressed={!!selected} onPress={onPressTag} hitSlop={10} style={look}>
      {text}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  tag: { justifyContent: 'center', paddingHorizontal: 6, borderRadius: 6, backgroundColor: Color.WHITE_10 },
  selected: { backgroundColor: Color.WHITE_95_SOLID },
});
