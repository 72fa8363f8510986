import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { useSheetKeyboard } from '#/components/sheets/useSheetKeyboard';
import { useUnsentText } from '#/hooks/navigation/useUnsentText';
import { toFieldHandle } from '#/platform/keyboard';
import type { FieldHandle } from '#/platform/keyboard/types';
import { Color } from '#/theme/Color';
import { getFieldFont, MAX_FONT_SIZE_MULTIPLIER } from '#/theme/FontStyles';

export type ObluneTextInputHandle = FieldHandle;

export interface ObluneTextInputProps extends Omit<TextInputProps, 'ref'> {
  ref?: Ref<ObluneTextInputHandle>;
  /** Somebody would miss what they wrote here: nothing closes the screen over it unasked. */
  isComposing?: boolean;
}

/** The base of all text fields. Inside a sheet it lifts the sheet above the keyboard. */
export function ObluneTextInput({ ref, style, onFocus, isComposing, ...props }: ObluneTextInputProps) {
  const inputRef = useRef<TextInput>(null);
  const { multiline, value } = props;
  // What stood there from the start isn't lost.
  const [firstValue] = useState(value);
  useUnsentText((isComposing ?? multiline) && value !== firstValue ? value : undefined);
  const sheetKeyboard = useSheetKeyboard(inputRef);
  useImperativeHandle(ref, () => toFieldHandle(inputRef.current as TextInput), []);
  return (
    <TextInput
      keyboardAppearance="dark"
      maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
      placeholderTextColor={Color.WHITE_60}
      cursorColor={Color.BLUE_LIGHT}
      selectionColor={Color.BLUE_LIGHT}
      underlineColorAndroid={Color.TRANSPARENT}
      {...props}
      ref={inputRef}
      style={[styles.input, style]}
      onFocus={(event) => {
        sheetKeyboard.claim();
        onFocus?.(event);
      }}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    ...getFieldFont('14RegularParagraph'),
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: Color.WHITE_95_SOLID,
  },
});
