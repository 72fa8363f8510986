import { StyleSheet } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { CHANNEL_PLACEHOLDER } from '#/components/chats/channelPlaceholder';
import type { ChannelRowProps } from '#/components/chats/ChatChannelList';
import { ObluneImage } from '#/components/images/ObluneImage';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { Color } from '#/theme/Color';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { PreviewFrame } from './PreviewFrame';
import { PICTURE_SIZE } from './rowStyles';
import { UnreadMessagesCount } from './UnreadMessagesCount';

/** An artist's room, a community channel, or a channel of no known kind. */
export function ChatroomPreviewRow(row: ChannelRowProps) {
  const data = useChannelState(row.channel, (state) => state.data);
  const isPinned = useChannelState(row.channel, ({ membership }) => !!membership?.pinned_at);
  const { name = '', image, avatarColourMix = 1, channel_type: kind, member_count: memberCount } = data;
  return (
    <PreviewFrame
      {...row}
      name={name}
      preview={{
        name,
        picture: image,
        avatarColourMix,
        memberCount,
        channelType: kind ?? ChannelType.Unknown,
      }}
      picture={
        kind ? (
          <Avatar
            size={PICTURE_SIZE}
            imageAvatarProps={{ src: image, style: styles.picture }}
            letterAvatarProps={{ text: name, fontSize: 32, avatarColourMix, style: styles.picture }}
          />
        ) : (
          <ObluneImage source={image ?? CHANNEL_PLACEHOLDER} style={styles.unknown} />
        )
      }
      isPinned={!!kind && isPinned}
      news={row.unread > 0 && <UnreadMessagesCount unreadMessages={row.unread} />}
    />
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 12, borderCurve: 'continuous' },
  unknown: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: 8, backgroundColor: Color.BLACK_20 },
});
