import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { clearHandle } from '#/hooks/profiles/useAccountHandleValidation';
import { Color } from '#/theme/Color';
import { formatHandle, formatSocialUsername } from '#/transformers/formatting/names';
import { EditInputRow, type EditInputRowProps } from './EditInputRow';
import { useTextInputAccountHandleCheck } from './useTextInputAccountHandleCheck';

interface HandleTextInputProps extends EditInputRowProps {
  handle: string;
  onUpdateHandle(handle: string): void;
}

export function HandleTextInput({ handle, onUpdateHandle, ...props }: HandleTextInputProps) {
  const { text, setText, status } = useTextInputAccountHandleCheck(handle);
  const isRefused = status === 'taken' || status === 'invalid';
  return (
    <EditInputRow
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

interface SocialTextInputProps extends EditInputRowProps {
  username: string;
  onUpdateUsername(username: string): void;
}

/** Keeps a name in the form that the social networks use. */
export function SocialTextInput({ username, onUpdateUsername, ...props }: SocialTextInputProps) {
  const [name, setName] = useState(() => formatSocialUsername(username));
  return (
    <EditInputRow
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

const styles = StyleSheet.create({ refused: { color: Color.RED } });
