import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { BASE_THEME_STYLE, MY_MESSAGE_THEME } from '#/components/chats/chatTheme';
import { useConversation } from '#/components/chats/ConversationContext';
import { ChannelReactionListBottom } from '#/components/chats/reactions/ChannelReactionListBottom';
import { ChannelMessageSystem } from '#/components/chats/system-messages/ChannelMessageSystem';
import { OBText } from '#/components/text/OBText';
import type { MessageRow } from '#/hooks/chats/arrangeMessages';
import type { ChatMessage } from '#/platform/chat/types';
import { Color } from '#/theme/Color';
import { ChannelDateHeader } from './ChannelDateHeader';
import { ChannelMessageAvatar } from './ChannelMessageAvatar';
import { ChannelMessageContent } from './ChannelMessageContent';
import { ChannelMessageHeader } from './ChannelMessageHeader';
import { SimpleChannelMessageFooter } from './SimpleChannelMessageFooter';

// Most rows have neither, and a component that draws nothing costs a scrolling list all the same.
const hasReactions = ({ reaction_groups }: ChatMessage) => Object.keys(reaction_groups).length > 0;
const hasFooter = ({ status, oblune_data }: ChatMessage, isNewest: boolean) =>
  isNewest || status !== 'received' || oblune_data?.messageTrigger !== undefined;

interface Props {
  /** Stays the same object as long as nothing in it changes: the list draws all rows on each change. */
  row: MessageRow;
  isNewest: boolean;
}

export const ChannelMessageSimple = memo((props: Props) => {
  const { message, startsDay } = props.row;
  if (message.deleted_at) return null;
  return (
    <>
      {startsDay && <ChannelDateHeader date={message.created_at} />}
      <MessageBody {...props} />
    </>
  );
});
ChannelMessageSimple.displayName = 'ChannelMessageSimple';

function MessageBody({ row, isNewest }: Props) {
  const { hasHeaders } = useConversation();
  const { message, isMine, place } = row;
  if (message.type === 'system') return <ChannelMessageSystem message={message} />;
  if (message.system_message === true) {
    return (
      <OBText variant="12RegularParagraph" color={Color.WHITE_50} align="center" style={styles.note}>
        {message.text}
      </OBText>
    );
  }

  const isFirst = place === 'single' || place === 'top';
  const isLast = place === 'single' || place === 'bottom';
  return (
    <View
      style={[isMine ? MY_MESSAGE_THEME.row : BASE_THEME_STYLE.row, isLast && BASE_THEME_STYLE.endOfGroup]}
    >
      {isFirst && hasHeaders && <ChannelMessageHeader {...row} />}
      <ChannelMessageContent message={message} isMine={isMine} />
      {hasReactions(message) && <ChannelReactionListBottom {...message} />}
      {isMine && hasFooter(message, isNewest) && <SimpleChannelMessageFooter message={message} />}
      {!isMine && isLast && <ChannelMessageAvatar user={message.user} style={BASE_THEME_STYLE.avatar} />}
    </View>
  );
}

const styles = StyleSheet.create({ note: { paddingVertical: 8, paddingHorizontal: 40 } });
