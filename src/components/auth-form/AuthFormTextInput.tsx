import { Icon } from '#/components/icons/Icon';
import { SecureTextInput } from '#/components/inputs/SecureTextInput';
import { TextInput, type TextInputProps } from '#/components/inputs/TextInput';
import { Color } from '#/theme/Color';
import { FormField, getBorder } from './FormField';

interface AuthFormTextInputProps extends Omit<TextInputProps, 'containerStyle'> {
  error?: string;
}

export function AuthFormTextInput({ error, trailingIcon, ...props }: AuthFormTextInputProps) {
  const isFilled = !!(props.value ?? props.defaultValue);
  const mark = error ? (
    <Icon name="redWarning" size={20} color={Color.ERROR_RED} />
  ) : (
    isFilled && <Icon name="tick" size={20} color={Color.GREEN} />
  );
  return (
    <FormField error={error}>
      <TextInput {...props} containerStyle={getBorder(error)} trailingIcon={mark || trailingIcon} />
    </FormField>
  );
}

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

type SecureProps = Omit<AuthFormTextInputProps, 'trailingIcon' | 'secureTextEntry' | 'keyboardType'>;

export const AuthFormSecureTextInput = ({ error, ...props }: SecureProps) => (
  <FormField error={error}>
    <SecureTextInput {...props} isWrong={!!error} containerStyle={getBorder(error)} />
  </FormField>
);
