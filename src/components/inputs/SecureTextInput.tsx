import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { IconButton } from '#/components/icons/IconButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { TextInput, type TextInputProps } from './TextInput';

interface SecureTextInputProps extends Omit<
  TextInputProps,
  'trailingIcon' | 'secureTextEntry' | 'keyboardType'
> {
  isWrong?: boolean;
}

export function SecureTextInput({ isWrong, ...props }: SecureTextInputProps) {
  const { t } = useLocalization();
  const [isHidden, setIsHidden] = useState(true);
  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      {...props}
      secureTextEntry={isHidden}
      keyboardType={isHidden ? 'default' : 'visible-password'}
      trailingIcon={
        <>
          <IconButton
            icon={isHidden ? 'eyeClosed' : 'eyeOpen'}
            size={20}
            color={Color.WHITE_80}
            accessibilityLabel={t(isHidden ? 'labels.showPassword' : 'labels.hidePassword')}
            onPress={() => setIsHidden(!isHidden)}
          />
          {isWrong && (
            <View style={{ marginLeft: 4 }}>
              <Icon name="redWarning" size={20} color={Color.ERROR_RED} />
            </View>
          )}
        </>
      }
    />
  );
}
