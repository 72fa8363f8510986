import type { ChannelRowProps } from '#/components/chats/ChatChannelList';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { ChatroomPreviewRow } from './ChatroomPreviewRow';
import { DirectMessagesPreview } from './DirectMessagesPreview';

export const PreviewRow = (props: ChannelRowProps) =>
  props.channel.data.channel_type === ChannelType.Private ? (
    <DirectMessagesPreview {...props} />
  ) : (
    <ChatroomPreviewRow {...props} />
  );
