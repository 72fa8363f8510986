import { useImperativeHandle, type Ref } from 'react';
import { Keyboard, View } from 'react-native';

import { getBorder } from '#/components/auth-form/FormField';
import { Icon } from '#/components/icons/Icon';
import { FieldStyles } from '#/components/inputs/TextInput';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';

export interface SelectInputHandle {
  focus(): void;
}

interface Props {
  label: string;
  value?: string | null;
  placeholder: string;
  accessibilityHint?: string;
  error?: string;
  onPress(): void;
  inputRef?: Ref<SelectInputHandle>;
}

export function SelectInput({
  label,
  value,
  placeholder,
  accessibilityHint,
  error,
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
      style={FieldStyles.field}
    >
      <OBText variant="12BoldParagraph" color={Color.WHITE_50} numberOfLines={1}>
        {label}
      </OBText>
      <View style={[FieldStyles.box, getBorder(error)]}>
        <OBText
          variant="14BoldParagraph"
          color={value ? Color.WHITE_95_SOLID : Color.WHITE_50}
          numberOfLines={1}
          style={MainStyles.fill}
        >
          {value || placeholder}
        </OBText>
        {error && <Icon name="redWarning" size={20} />}
      </View>
    </PressableOpacity>
  );
}
