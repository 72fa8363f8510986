import { OBText } from '#/components/text/OBText';
import type { ChatMessage } from '#/platform/chat/types';
import { formatGetStreamHandle } from '#/transformers/chat-channel/chatUserNames';
import { useMessageTime } from './ChannelDateHeader';

/** Whose message is open outside of the conversation, and when it was written. */
export function MessageTitle({ message }: { message: ChatMessage }) {
  const time = useMessageTime(message.created_at);
  return (
    <>
      <OBText variant="14BoldParagraph" numberOfLines={1}>
        {formatGetStreamHandle(message.user)}
      </OBText>
      <OBText variant="12RegularParagraph" transform="uppercase">
        {time}
      </OBText>
    </>
  );
}
