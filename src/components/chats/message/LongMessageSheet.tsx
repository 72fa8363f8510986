import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useConversation } from '#/components/chats/ConversationContext';
import { BottomSheetModal, type BottomSheetModalHandle } from '#/components/sheets/BottomSheetModal';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import type { ChatChannel, ChatMessage } from '#/platform/chat/types';
import { MessageText } from './MessageText';
import { MessageTitle } from './MessageTitle';
import { useIsUnsent } from './useIsUnsent';

/** The whole of a message that is too long for its bubble. */
export function LongMessageSheet({
  bottomSheetRef,
}: {
  bottomSheetRef: RefObject<BottomSheetModalHandle<ChatMessage> | null>;
}) {
  const { t } = useLocalization();
  const { channel, openProfile } = useConversation();
  const leaveFor = (profileId: number) => bottomSheetRef.current?.close(() => openProfile(profileId));
  return (
    <BottomSheetModal<ChatMessage> bottomSheetRef={bottomSheetRef} label={t('chat.message.label')}>
      {({ data }) => data && <WholeMessage channel={channel} message={data} onPressMention={leaveFor} />}
    </BottomSheetModal>
  );
}

interface WholeMessageProps {
  channel: ChatChannel;
  message: ChatMessage;
  onPressMention(profileId: number): void;
}

function WholeMessage({ channel, message, onPressMention }: WholeMessageProps) {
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
