import { useState } from 'react';

import { IconButton } from '#/components/icons/IconButton';
import { TextInput, type TextInputProps } from './TextInput';

type SecureTextInputProps = Omit<
  TextInputProps,
  'trailingIcon' | 'secureTextEntry' | 'keyboardType' | 'errorMessage'
>;

/** A password field, which can show what is typed. */
export function SecureTextInput(props: SecureTextInputProps) {
  const [isHidden, setIsHidden] = useState(true);
  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      {...props}
      secureTextEntry={isHidden}
      keyboardType={isHidden ? 'default' : 'visible-password'}
      trailingIcon={
        <IconButton
          icon={isHidden ? 'eyeClosed' : 'eyeOpen'}
          size={20}
          accessibilityLabel={isHidden ? 'Show password' : 'Hide password'}
          onPress={() => setIsHidden(!isHidden)}
        />
      }
    />
  );
}
