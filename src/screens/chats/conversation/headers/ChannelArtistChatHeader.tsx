import { View } from 'react-native';

import { ReconnectingLoader } from '#/components/chats/ReconnectingLoader';
import { openInTab } from '#/navigation/openInTab';
import { ChannelArtistCollectorsInfo } from './ChannelCollectorsInfo';
import type { ChannelHeaderProps } from './ChannelHeader';
import { HeaderRow } from './HeaderRow';
import { RoomAvatar } from './RoomAvatar';
import { useRoomHeader } from './useRoomHeader';

export function ChannelArtistChatHeader({ channel, preview, back }: ChannelHeaderProps) {
  const { members, artistId, ...room } = useRoomHeader({ channel, preview });
  return (
    <View>
      <HeaderRow
        picture={<RoomAvatar {...room} />}
        name={room.name}
        subtitle={members}
        back={back}
        onPress={() => channel && openInTab('ChannelMembers', { channelId: channel.id })}
      />
      <ChannelArtistCollectorsInfo profileId={artistId} />
      <ReconnectingLoader position="bottom" />
    </View>
  );
}
