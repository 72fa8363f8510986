import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { TextInput, type TextInputProps } from '#/components/inputs/TextInput';
import { Color } from '#/theme/Color';
import { SPACING_VERTICAL } from '#/theme/spacing';
import { AnimatedTextError } from './AnimatedTextError';

export interface AuthFormTextInputProps extends Omit<TextInputProps, 'errorMessage'> {
  error?: string;
}

/** Marks what is typed as right or wrong. */
export function AuthFormTextInput({ error, trailingIcon, ...props }: AuthFormTextInputProps) {
  const isFilled = !!(props.value ?? props.defaultValue);
  const mark = error ? (
    <Icon name="redWarning" size={20} color={Color.ERROR_RED} />
  ) : (
    isFilled && <Icon name="tick" size={20} color={Color.GREEN} />
  );
  return (
    <View style={styles.field}>
      <TextInput {...props} trailingIcon={mark || trailingIcon} />
      <AnimatedTextError error={error} />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: SPACING_VERTICAL[8] } });
