import { Icon } from '#/components/icons/Icon';
import { TextInput, type TextInputProps } from '#/components/inputs/TextInput';
import { Color } from '#/theme/Color';
import { FormField, getBorder } from './FormField';

export interface AuthFormTextInputProps extends Omit<TextInputProps, 'containerStyle'> {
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
    <FormField error={error}>
      <TextInput {...props} containerStyle={getBorder(error)} trailingIcon={mark || trailingIcon} />
    </FormField>
  );
}
