import { StyleSheet } from 'react-native';

import { MessageSubmitButton } from '#/components/chats/sending/MessageSubmitButton';
import { ObluneTextInput } from '#/components/inputs/ObluneTextInput';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';

interface Props {
  message: string;
  onUpdateInput(text: string): void;
  onSendBlastMessage(): unknown;
  isSendingBlastMessage: boolean;
  /** Gives the field a send button of its own. */
  isSendEnabled: boolean;
}

export function BlastTextInput({
  message,
  onUpdateInput,
  onSendBlastMessage,
  isSendingBlastMessage,
  isSendEnabled,
}: Props) {
  const { t } = useLocalization();
  const placeholder = t('blast.inputPlaceholder');
  return (
    <Appearing style={styles.row}>
      <ObluneTextInput
        isComposing
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={Color.WHITE_50}
        value={message}
        onChangeText={onUpdateInput}
        style={styles.field}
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
});
