import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { focusNextField } from '#/platform/keyboard';
import { Color } from '#/theme/Color';
import { getFieldFont } from '#/theme/FontStyles';
import { ObluneTextInput, type ObluneTextInputHandle, type ObluneTextInputProps } from './ObluneTextInput';

export interface TextInputProps extends Omit<ObluneTextInputProps, 'ref'> {
  label?: string;
  leadingIcon?: ReactNode;
  trailingIcon?: ReactNode;
  inputRef?: Ref<ObluneTextInputHandle>;
  /** What the return key "next" does; by default the next field gets the focus. */
  onNext?(): void;
  /** Changes the look of the box around the text. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** The labelled text field of forms. */
export function TextInput({
  label,
  leadingIcon,
  trailingIcon,
  inputRef,
  onNext = focusNextField,
  containerStyle,
  style,
  onFocus,
  onBlur,
  onSubmitEditing,
  ...props
}: TextInputProps) {
  const ownRef = useRef<ObluneTextInputHandle>(null);
  const [isFocused, setIsFocused] = useState(false);
  useImperativeHandle(inputRef, () => ownRef.current as ObluneTextInputHandle, []);
  return (
    <View style={FieldStyles.field}>
      {!!label && (
        <OBText variant="12BoldParagraph" color={Color.WHITE_50}>
          {label}
        </OBText>
      )}
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={[FieldStyles.box, isFocused && FieldStyles.focused, containerStyle]}
        onPress={() => ownRef.current?.focus()}
      >
        {leadingIcon}
        <ObluneTextInput
          aria-label={label ?? props.placeholder}
          submitBehavior={props.returnKeyType === 'next' ? 'submit' : undefined}
          {...props}
          ref={ownRef}
          style={[FieldStyles.text, props.multiline && FieldStyles.lines, style]}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          onSubmitEditing={(event) => {
            if (props.returnKeyType === 'next') onNext();
            onSubmitEditing?.(event);
          }}
        />
        {trailingIcon}
      </Pressable>
    </View>
  );
}

/** Fields that aren't typed in look alike. */
export const FieldStyles = StyleSheet.create({
  field: { gap: 6 },
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Color.TRANSPARENT,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  focused: { borderColor: Color.WHITE_40 },
  text: { ...getFieldFont('14BoldParagraph'), flex: 1, minWidth: 0, alignSelf: 'stretch' },
  lines: { paddingVertical: 14 },
});
