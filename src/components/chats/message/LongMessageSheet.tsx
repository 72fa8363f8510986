import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSheetModal, type BottomSheetModalHandle } from '#/components/sheets/BottomSheetModal';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import type { ChatChannel, ChatMessage, ChatUser } from '#/platform/chat/types';
import { MessageText } from './MessageText';
import { MessageTitle } from './MessageTitle';
import { useIsUnsent } from './useIsUnsent';

interface Props {
  channel: ChatChannel;
  onPressMention(user: ChatUser): void;
}

/** The whole of a message that is too long for its bubble. */
export function LongMessageSheet({
  bottomSheetRef,
  ...props
}: Props & { bottomSheetRef: Ref<BottomSheetModalHandle<ChatMessage>> }) {
  const { t } = useLocalization();
  return (
    <BottomSheetModal<ChatMessage> bottomSheetRef={bottomSheetRef} label={t('chat.message.label')}>
      {({ data }) => data && <WholeMessage {...props} message={data} />}
    </BottomSheetModal>
  );
}

function WholeMessage({ channel, message, onPressMention }: Props & { message: ChatMessage }) {
  const { t } = useLocalization();
  const paddingBottom = useFormSheetBottomPadding();
  const shown = useIsUnsent(channel, message) ? { ...message, text: t('chat.message.deleted') } : message;
  return (
    <BottomSheetModal.ScrollView contentContainerStyle={{ paddingBottom }}>
      <View style={styles.title}>
        <MessageTitle message={message} />
      </View>
      <MessageText message={shown} onPressMention={onPressMention} />
    </BottomSheetModal.ScrollView>
  );
}

const styles = StyleSheet.create({ title: { alignItems: 'center', gap: 2, paddingBottom: 8 } });
