import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ObluneTextInput, type ObluneTextInputProps } from '#/components/inputs/ObluneTextInput';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { clearHandle } from '#/hooks/profiles/useAccountHandleValidation';
import { Color } from '#/theme/Color';
import { formatHandle, formatSocialUsername } from '#/transformers/formatting/names';
import { useTextInputAccountHandleCheck } from './useTextInputAccountHandleCheck';

/** An editable value at the end of its line. */
export function ValueInput({ style, ...props }: ObluneTextInputProps) {
  const { t } = useLocalization();
  return (
    <ObluneTextInput
      placeholder={t('editProfile.add')}
      placeholderTextColor={Color.WHITE_80}
      {...props}
      style={[styles.value, style]}
    />
  );
}

interface HandleTextInputProps extends ObluneTextInputProps {
  handle: string;
  onUpdateHandle(handle: string): void;
}

export function HandleTextInput({ handle, onUpdateHandle, ...props }: HandleTextInputProps) {
  const { text, setText, status } = useTextInputAccountHandleCheck(handle);
  const isRefused = status === 'taken' || status === 'invalid';
  return (
    <ValueInput
      {...props}
      aria-invalid={isRefused}
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      keyboardType="visible-password"
      value={formatHandle(text)}
      onChangeText={(typed) => {
        setText(typed);
        onUpdateHandle(clearHandle(typed));
      }}
      style={isRefused && styles.refused}
    />
  );
}

interface SocialTextInputProps extends ObluneTextInputProps {
  username: string;
  onUpdateUsername(username: string): void;
}

/** Keeps a name in the form that the social networks use. */
export function SocialTextInput({ username, onUpdateUsername, ...props }: SocialTextInputProps) {
  const [name, setName] = useState(() => formatSocialUsername(username));
  return (
    <ValueInput
      {...props}
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      keyboardType="ascii-capable"
      value={name}
      onChangeText={(typed) => {
        const next = formatSocialUsername(typed);
        setName(next);
        onUpdateUsername(next.replace('@', ''));
      }}
    />
  );
}

const styles = StyleSheet.create({
  value: { paddingVertical: 4, color: Color.WHITE_50, textAlign: 'right' },
  refused: { color: Color.RED },
});
