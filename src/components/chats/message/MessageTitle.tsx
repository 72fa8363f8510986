import { OBText } from '#/components/text/OBText';
import type { ChatMessage } from '#/platform/chat/types';
import { formatGetStreamHandle } from '#/transformers/chat-channel/chatUserNames';
import { formatSeparator } from './ChannelDateHeader';

/** Whose message is open outside of the conversation, and when it was written. */
export const MessageTitle = ({ message }: { message: ChatMessage }) => (
  <>
    <OBText variant="14BoldParagraph" numberOfLines={1}>
      {formatGetStreamHandle(message.user)}
    </OBText>
    <OBText variant="12RegularParagraph" transform="uppercase">
      {formatSeparator(new Date(message.created_at))}
    </OBText>
  </>
);
