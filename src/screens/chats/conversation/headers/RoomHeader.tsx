import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { CHANNEL_PLACEHOLDER } from '#/components/chats/channelPlaceholder';
import { ReconnectingLoader } from '#/components/chats/ReconnectingLoader';
import { ObluneImage } from '#/components/images/ObluneImage';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { ChannelArtistCollectorsInfo } from './ChannelCollectorsInfo';
import type { ChannelHeaderProps } from './ChannelHeader';
import { HeaderRow } from './HeaderRow';

/** What the header of a room shows: the channel's own data, else the list's. */
function useRoomHeader({ channel, preview }: Pick<ChannelHeaderProps, 'channel' | 'preview'>) {
  const data = useChannelState(channel, (state) => state.data);
  return {
    picture: data?.image ?? preview?.picture,
    name: data?.name ?? preview?.name ?? '',
    avatarColourMix: data?.avatarColourMix ?? preview?.avatarColourMix ?? 1,
    memberCount: data?.member_count ?? preview?.memberCount ?? 1,
    artistId: data?.profile_id,
    kind: data?.channel_type,
  };
}

const CORNERS = { borderRadius: 12, borderCurve: 'continuous' } as const;
const PLAIN_PICTURE = { width: 36, height: 36, borderRadius: 8, backgroundColor: Color.BLACK_20 };

interface Props extends ChannelHeaderProps {
  /** Has no letter where there is no picture. */
  isPlain?: boolean;
  menu?: ReactNode;
  openMembers?(channelId: string): void;
  children?(room: ReturnType<typeof useRoomHeader>): ReactNode;
}

export function RoomHeader({
  channel,
  preview,
  back,
  isPlain,
  menu,
  openMembers = (channelId) => openInTab('ChannelMembers', { channelId }),
  children,
}: Props) {
  const { t } = useLocalization();
  const room = useRoomHeader({ channel, preview });
  const { picture, name, avatarColourMix, memberCount: count } = room;
  return (
    <View>
      <HeaderRow
        picture={
          isPlain ? (
            <ObluneImage source={picture ?? CHANNEL_PLACEHOLDER} style={PLAIN_PICTURE} />
          ) : (
            <Avatar
              size={36}
              imageAvatarProps={{ src: picture, style: CORNERS }}
              letterAvatarProps={{ text: name, fontSize: 18, avatarColourMix, style: CORNERS }}
            />
          )
        }
        name={name}
        subtitle={t('channel.header.members', { count })}
        back={back}
        onPress={() => channel && openMembers(channel.id)}
        menu={menu}
      />
      {room.kind === ChannelType.Artist && <ChannelArtistCollectorsInfo profileId={room.artistId} />}
      <ReconnectingLoader position="bottom" />
      {children?.(room)}
    </View>
  );
}

export const ChannelArtistChatHeader = (props: ChannelHeaderProps) => <RoomHeader {...props} />;

/** For a room of no known kind. */
export const ChannelDefaultHeader = (props: ChannelHeaderProps) => <RoomHeader {...props} isPlain />;
