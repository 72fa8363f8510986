import { useImperativeHandle, type Ref } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

export interface SelectInputHandle {
  focus(): void;
}

interface Props {
  label: string;
  value?: string | null;
  placeholder: string;
  accessibilityHint?: string;
  isWrong?: boolean;
  onPress(): void;
  inputRef?: Ref<SelectInputHandle>;
}

/** A field that opens a picker instead of being typed in. */
export function SelectInput({
  label,
  value,
  placeholder,
  accessibilityHint,
  isWrong,
  onPress,
  inputRef,
}: Props) {
  useImperativeHandle(inputRef, () => ({
    focus() {
      Keyboard.dismiss();
      onPress();
    },
  }));
  return (
    <PressableOpacity
      haptic="selection"
      hitSlop={0}
      accessibilityLabel={value ? `${label}, ${value}` : label}
      accessibilityHint={accessibilityHint}
      onPress={onPress}
      style={styles.field}
    >
      <OBText variant="12BoldParagraph" color={Color.WHITE_50} numberOfLines={1}>
        {label}
      </OBText>
      <View style={[styles.box, isWrong && styles.wrong]}>
        <OBText
          variant="14BoldParagraph"
          color={value ? Color.WHITE_95_SOLID : Color.WHITE_50}
          numberOfLines={1}
          style={styles.value}
        >
          {value || placeholder}
        </OBText>
        {isWrong && <Icon name="redWarning" size={20} />}
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  box: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    // As wide as that of the text fields beside it.
    borderWidth: 1,
    borderColor: Color.TRANSPARENT,
    paddingHorizontal: 16,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  wrong: { borderColor: Color.ERROR_RED },
  value: { flex: 1 },
});
