import { ChatChannelTag } from '#/components/chats/ChatChannelTag';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';

export const SHOWN_CHANNELS = 6;
const TEXT_WIDTH = 130;

interface Props {
  channel: ChatChannel;
  height?: number;
}

export const ProfileChannelTag = ({ channel, height }: Props) => (
  <ChatChannelTag
    name={channel.name}
    picture={channel.picture}
    tagColour={channel.tagColour}
    avatarColourMix={channel.metadata.avatarColourMix}
    textMaxWidth={TEXT_WIDTH}
    height={height}
  />
);
