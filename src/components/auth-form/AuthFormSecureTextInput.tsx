import { StyleSheet, View } from 'react-native';

import { SecureTextInput } from '#/components/inputs/SecureTextInput';
import { Color } from '#/theme/Color';
import { SPACING_VERTICAL } from '#/theme/spacing';
import { AnimatedTextError } from './AnimatedTextError';
import type { AuthFormTextInputProps } from './AuthFormTextInput';

type Props = Omit<AuthFormTextInputProps, 'trailingIcon' | 'secureTextEntry' | 'keyboardType'>;

/** A password field that also says what is wrong with the password. */
export const AuthFormSecureTextInput = ({ error, ...props }: Props) => (
  <View style={styles.field}>
    <SecureTextInput {...props} isWrong={!!error} eyeColor={Color.WHITE_80} />
    <AnimatedTextError error={error} />
  </View>
);

const styles = StyleSheet.create({ field: { gap: SPACING_VERTICAL[8] } });
