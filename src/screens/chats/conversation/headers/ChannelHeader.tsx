import { View } from 'react-native';

import { BackButton } from '#/components/header/BackButton';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import type { ChannelPreview } from '#/navigation/routes';
import type { ChatChannel } from '#/platform/chat/types';
import { HEADER_HEIGHT } from '#/theme/layout';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { ChannelCommunityChatHeader } from './ChannelCommunityChatHeader';
import { ChannelDirectMessageHeader } from './ChannelDirectMessageHeader';
import { ChannelArtistChatHeader, ChannelDefaultHeader } from './RoomHeader';

export interface ChannelHeaderProps {
  /** Null until it has loaded. */
  channel: ChatChannel | null;
  /** What the list that opened the conversation knows of it. */
  preview?: Partial<ChannelPreview>;
  back(): void;
}

const HEADERS: Record<string, typeof ChannelDefaultHeader> = {
  [ChannelType.Private]: ChannelDirectMessageHeader,
  [ChannelType.Artist]: ChannelArtistChatHeader,
  [ChannelType.Community]: ChannelCommunityChatHeader,
};

/** Whom or what a conversation is with. */
export function ChannelHeader(props: ChannelHeaderProps) {
  const { channel, preview, back } = props;
  const { top } = useVerticalInsets();
  const loadedKind = useChannelState(channel, ({ data }) => data.channel_type);
  const Header = HEADERS[preview?.channelType ?? loadedKind ?? ''] ?? ChannelDefaultHeader;
  return (
    <View style={{ paddingTop: top }}>
      {channel || preview ? (
        <Header {...props} />
      ) : (
        <View style={{ height: HEADER_HEIGHT, justifyContent: 'center', alignItems: 'flex-start' }}>
          <BackButton onPress={back} />
        </View>
      )}
    </View>
  );
}
