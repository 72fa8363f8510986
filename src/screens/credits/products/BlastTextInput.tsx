import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { MessageSubmitButton } from '#/components/chats/sending/MessageSubmitButton';
import { ObluneTextInput, type ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';

interface Props {
  ref: Ref<ObluneTextInputHandle>;
  message: string;
  onUpdateInput(text: string): void;
  /** It was to be sent without a message. */
  isMissed: boolean;
  onSendBlastMessage(): unknown;
  isSendingBlastMessage: boolean;
  /** Gives the field a send button of its own. */
  isSendEnabled: boolean;
}

export function BlastTextInput({
  ref,
  message,
  onUpdateInput,
  isMissed,
  onSendBlastMessage,
  isSendingBlastMessage,
  isSendEnabled,
}: Props) {
  const { t } = useLocalization();
  return (
    <Appearing style={styles.row}>
      <ObluneTextInput
        ref={ref}
        // Blanks would hide what is asked for.
        value={isMissed ? '' : message}
        onChangeText={onUpdateInput}
        accessibilityLabel={t('blast.inputPlaceholder')}
        placeholder={t(isMissed ? 'blast.emptyMessageError' : 'blast.inputPlaceholder')}
        placeholderTextColor={isMissed ? Color.ERROR_RED_LIGHT : Color.WHITE_50}
        style={[styles.field, isMissed && styles.missed]}
      />
      <MessageSubmitButton
        isSubmitButtonVisible={isSendEnabled && message.trim() !== ''}
        isLoading={isSendingBlastMessage}
        onPress={() => void onSendBlastMessage()}
        size={40}
        backgroundColor={Color.WHITE_95_SOLID}
        iconColor={Color.BLACK_90_SOLID}
      />
    </Appearing>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  field: {
    flex: 1,
    height: 40,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Color.WHITE_20,
    backgroundColor: Color.WHITE_10,
  },
  missed: { borderColor: Color.ERROR_RED },
});
