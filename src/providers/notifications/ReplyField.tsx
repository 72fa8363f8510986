import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { ObluneTextInput } from '#/components/inputs/ObluneTextInput';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { Color } from '#/theme/Color';

/** Answers a message without leaving the screen that the person is on. */
export function ReplyField({ onSend }: { onSend: (text: string) => Promise<void> }) {
  const { t } = useLocalization();
  const [text, setText] = useState('');
  const { isBusy: isSending, run } = useBusy();
  const canSend = text.trim() !== '' && !isSending;

  const send = () => {
    if (canSend) void run(() => onSend(text.trim()));
  };

  return (
    <View style={styles.field}>
      <ObluneTextInput
        autoFocus
        value={text}
        onChangeText={setText}
        placeholder={t('components.inAppNotification.inputPlaceholder')}
        returnKeyType="send"
        onSubmitEditing={send}
        style={styles.input}
      />
      <IconButton
        icon="sendUp"
        size={20}
        accessibilityLabel={t('labels.send')}
        disabled={!canSend}
        disabledVisual
        onPress={send}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: Color.WHITE_10,
  },
  input: { flex: 1 },
});
