import { AuthFormTextInput, type AuthFormTextInputProps } from './AuthFormTextInput';

/** The field for an e-mail address, which the keyboard must neither capitalise nor correct. */
export const EmailInput = (props: AuthFormTextInputProps) => (
  <AuthFormTextInput
    keyboardType="email-address"
    autoComplete="email"
    autoCapitalize="none"
    autoCorrect={false}
    {...props}
  />
);
