import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { TextInput } from '#/components/inputs/TextInput';
import { Color } from '#/theme/Color';
import { SPACING_VERTICAL } from '#/theme/spacing';
import { AnimatedTextError } from './AnimatedTextError';
import type { AuthFormTextInputProps } from './AuthFormTextInput';

type Props = Omit<AuthFormTextInputProps, 'trailingIcon' | 'secureTextEntry' | 'keyboardType'>;

/** A password field that also says what is wrong with the password. */
export function AuthFormSecureTextInput({ error, ...props }: Props) {
  const [isHidden, setIsHidden] = useState(true);
  const eye = isHidden ? 'eyeClosed' : 'eyeOpen';
  return (
    <View style={styles.field}>
      <TextInput
        autoCapitalize="none"
        autoCorrect={false}
        {...props}
        secureTextEntry={isHidden}
        keyboardType={isHidden ? 'default' : 'visible-password'}
        trailingIcon={
          <IconButton
            icon={error ? 'redWarning' : eye}
            size={20}
            color={error ? Color.ERROR_RED : Color.WHITE_80}
            accessibilityLabel={isHidden ? 'Show password' : 'Hide password'}
            onPress={() => setIsHidden(!isHidden)}
          />
        }
      />
      <AnimatedTextError error={error} />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: SPACING_VERTICAL[8] } });
