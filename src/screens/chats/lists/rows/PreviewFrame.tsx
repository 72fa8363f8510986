import { useContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { summariseMessage } from '#/components/chats/message/describeMessage';
import { Icon } from '#/components/icons/Icon';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { OBFastText } from '#/components/text/OBFastText';
import { usePendingLeaveChannels } from '#/hooks/chats/usePendingLeaveChannels';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ChannelPreview } from '#/navigation/routes';
import type { ChatChannel, ChatMessage } from '#/platform/chat/types';
import { hapticFeedback } from '#/platform/haptics';
import { AppearingLate } from '#/platform/transitions/AppearingLate';
import { Color } from '#/theme/Color';
import type { ChatUserProfile } from '#/transformers/chat-channel/chatUser';
import { toConversation } from '../../conversation/loadConversation';
import { ChannelActionsContext } from './ChannelActionsContext';
import { rowStyles } from './rowStyles';
import { useGetA11yProps } from './UnreadMessagesCount';

/** The picture is there at once, the words follow. */
const TEXTS_AFTER_MS = 150;

/** What a list shows of a conversation's last message. */
function useGetLastMessageText(message?: ChatMessage) {
  const { t } = useLocalization();
  if (!message) return '';
  if (message.deleted_at) return t('chat.message.deleted');
  if (message.status === 'failed') return t('chat.message.notSent');
  return (
    summariseMessage(message) ||
    (message.attachments.length ? t('messages.preview.lastMessageAttachment') : '')
  );
}

interface Props {
  channel: ChatChannel;
  name: string;
  picture: ReactNode;
  member?: ChatUserProfile;
  /** What the conversation's header shows until the channel has loaded. */
  preview: ChannelPreview;
  isPinned?: boolean;
  lastMessage?: ChatMessage;
  /** How long ago that was. */
  age?: string;
  unread?: number;
  /** Says at the end that there is something new. */
  news?: ReactNode;
  /** Beside the name. */
  children?: ReactNode;
}

/** Opens a conversation; held down, it offers what can be done with it. */
export function PreviewFrame({
  channel,
  name,
  picture,
  member,
  preview,
  isPinned,
  lastMessage,
  age,
  unread = 0,
  news,
  children,
}: Props) {
  const openActions = useContext(ChannelActionsContext);
  const isLeaving = usePendingLeaveChannels().isPendingLeaveChannel(channel.id);
  const text = useGetLastMessageText(lastMessage);
  const hasNews = unread > 0;
  const { accessibilityLabel } = useGetA11yProps({ unreadMessages: unread });
  const hold = () => {
    hapticFeedback('impactMedium');
    openActions?.({ channel, member, name });
  };
  return (
    <PressableHighlight
      aria-label={[name, hasNews && accessibilityLabel, text, age].filter(Boolean).join(', ')}
      disabled={isLeaving}
      {...toConversation(channel.id, preview)}
      onLongPress={openActions ? hold : undefined}
      style={[rowStyles.row, isLeaving && { opacity: 0.5 }]}
    >
      <View style={rowStyles.content}>
        {picture}
        <View style={styles.room}>
          <AppearingLate after={TEXTS_AFTER_MS}>
            <View style={styles.texts}>
              <View style={styles.line}>
                <OBFastText variant="14BoldParagraph" numberOfLines={1} style={styles.shrinking}>
                  {name}
                </OBFastText>
                {isPinned && <Icon name="pin" size={13} color={Color.LOVE_PINK} />}
                {children}
              </View>
              {(text || age) && (
                <View style={styles.line}>
                  {!!text && (
                    <OBFastText
                      variant="14RegularParagraph"
                      color={hasNews ? Color.WHITE_95_SOLID : Color.WHITE_50}
                      numberOfLines={1}
                      style={styles.shrinking}
                    >
                      {text}
                    </OBFastText>
                  )}
                  {age && (
                    <OBFastText
                      variant="14RegularParagraph"
                      color={Color.WHITE_50}
                      numberOfLines={1}
                      style={styles.age}
                    >
                      {text ? `· ${age}` : age}
                    </OBFastText>
                  )}
                </View>
              )}
            </View>
          </AppearingLate>
        </View>
        {news}
      </View>
    </PressableHighlight>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  texts: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrinking: { flexShrink: 1 },
  age: { flexShrink: 0 },
});
