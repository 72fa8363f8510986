import { StyleSheet } from 'react-native';

import { MentionTextInput } from '#/components/inputs/MentionTextInput';
import type { ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { useTextInputAutoFocusOnTransitionEnd } from '#/hooks/inputs/useTextInputAutoFocusOnTransitionEnd';
import { Color } from '#/theme/Color';
import { getFieldFont } from '#/theme/FontStyles';
import type { MentionInput } from '../mentions/useMentionInput';
import { FEED_MAX_CHARACTER_LIMIT } from './composerLimits';

interface Props {
  input: MentionInput;
  placeholder: string;
  variant?: '14RegularParagraph' | '15RegularParagraph';
}

/** Where the text is written. It gets the focus as soon as the screen has come to rest. */
export function MentionField({ input, placeholder, variant = '15RegularParagraph' }: Props) {
  const { inputRef } = useTextInputAutoFocusOnTransitionEnd<ObluneTextInputHandle>();
  return (
    <MentionTextInput
      ref={inputRef}
      text={input.displayText}
      mentions={input.mentions}
      maxLength={FEED_MAX_CHARACTER_LIMIT}
      placeholder={placeholder}
      placeholderTextColor={Color.WHITE_50}
      scrollEnabled={false}
      onChangeText={input.onChangeText}
      onSelectionChange={input.onSelectionChange}
      style={[getFieldFont(variant), styles.field]}
    />
  );
}

const styles = StyleSheet.create({ field: { minHeight: 40 } });
