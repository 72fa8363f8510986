import { View } from 'react-native';

import { CHANNEL_PLACEHOLDER } from '#/components/chats/channelPlaceholder';
import { ReconnectingLoader } from '#/components/chats/ReconnectingLoader';
import { ObluneImage } from '#/components/images/ObluneImage';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { ChannelArtistCollectorsInfo } from './ChannelCollectorsInfo';
import type { ChannelHeaderProps } from './ChannelHeader';
import { HeaderRow } from './HeaderRow';
import { useRoomHeader } from './useRoomHeader';

const PICTURE = { width: 36, height: 36, borderRadius: 8, backgroundColor: Color.BLACK_20 };

/** For a room of no known kind. */
export function ChannelDefaultHeader({ channel, preview, back }: ChannelHeaderProps) {
  const { picture, name, members, artistId, kind } = useRoomHeader({ channel, preview });
  return (
    <View>
      <HeaderRow
        picture={<ObluneImage source={picture ?? CHANNEL_PLACEHOLDER} style={PICTURE} />}
        name={name}
        subtitle={members}
        back={back}
        onPress={() => channel && openInTab('ChannelMembers', { channelId: channel.id })}
      />
      {kind === ChannelType.Artist && <ChannelArtistCollectorsInfo profileId={artistId} />}
      <ReconnectingLoader position="bottom" />
    </View>
  );
}
