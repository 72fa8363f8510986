import { SecureTextInput } from '#/components/inputs/SecureTextInput';
import type { AuthFormTextInputProps } from './AuthFormTextInput';
import { FormField, getBorder } from './FormField';

type Props = Omit<AuthFormTextInputProps, 'trailingIcon' | 'secureTextEntry' | 'keyboardType'>;

/** A password field that also says what is wrong with the password. */
export const AuthFormSecureTextInput = ({ error, ...props }: Props) => (
  <FormField error={error}>
    <SecureTextInput {...props} isWrong={!!error} containerStyle={getBorder(error)} />
  </FormField>
);
