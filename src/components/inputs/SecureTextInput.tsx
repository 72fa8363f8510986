import { useState } from 'react';

import { IconButton } from '#/components/icons/IconButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { TextInput, type TextInputProps } from './TextInput';

interface SecureTextInputProps extends Omit<
  TextInputProps,
  'trailingIcon' | 'secureTextEntry' | 'keyboardType'
> {
  /** Shows a warning in place of the eye, which works all the same. */
  isWrong?: boolean;
  eyeColor?: string;
}

/** A password field, which can show what is typed. */
export function SecureTextInput({ isWrong, eyeColor, ...props }: SecureTextInputProps) {
  const { t } = useLocalization();
  const [isHidden, setIsHidden] = useState(true);
  const eye = isHidden ? 'eyeClosed' : 'eyeOpen';
  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      {...props}
      secureTextEntry={isHidden}
      keyboardType={isHidden ? 'default' : 'visible-password'}
      trailingIcon={
        <IconButton
          icon={isWrong ? 'redWarning' : eye}
          size={20}
          color={isWrong ? Color.ERROR_RED : eyeColor}
          accessibilityLabel={t(isHidden ? 'labels.showPassword' : 'labels.hidePassword')}
          onPress={() => setIsHidden(!isHidden)}
        />
      }
    />
  );
}
