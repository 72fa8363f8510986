import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useChannelState } from '#/hooks/chats/useChannelState';
import type { ChatChannel } from '#/platform/chat/types';
import { Color } from '#/theme/Color';
import { getTextHeight } from '#/theme/FontStyles';
import { ChannelType, isCommunityChannel } from '#/transformers/chat-channel/channelKinds';
import { formatNumber } from '#/transformers/formatting/numbers';
import { toConversation } from '../../conversation/loadConversation';
import { useGetA11yProps } from '../rows/UnreadMessagesCount';

export const ROOM_PICTURE_SIZE = 72;
const NAME_GAP = 13;
export const ROOM_HEIGHT = ROOM_PICTURE_SIZE + NAME_GAP + getTextHeight(12);

export function ArtistAndCommunityChatroomListItem({ channel }: { channel: ChatChannel }) {
  const unreadCount = useChannelState(channel, ({ unread }) => unread);
  const { accessibilityLabel } = useGetA11yProps({ unreadMessages: unreadCount });
  const data = useChannelState(channel, (state) => state.data);
  const { name = '', image: picture, avatarColourMix = 1, member_count: memberCount } = data;
  const preview = {
    name,
    picture,
    avatarColourMix,
    memberCount,
    channelType: isCommunityChannel(channel.cid) ? ChannelType.Community : ChannelType.Artist,
  };
  return (
    <PressableOpacity
      haptic="selection"
      accessibilityLabel={unreadCount > 0 ? `${name}, ${accessibilityLabel}` : name}
      {...toConversation(channel.id, preview)}
      style={styles.room}
    >
      <View>
        <Avatar
          size={ROOM_PICTURE_SIZE}
          imageAvatarProps={{ src: picture, style: styles.picture }}
          letterAvatarProps={{ text: name, fontSize: 24, avatarColourMix, style: styles.picture }}
        />
        {unreadCount > 0 && (
          <ObluneBlurView isFlat intensity={40} style={styles.unread}>
            <OBText variant="12BoldParagraph" align="center">
              {formatNumber(unreadCount)}
            </OBText>
          </ObluneBlurView>
        )}
      </View>
      <OBText variant="12BoldParagraph" align="center" numberOfLines={1}>
        {name}
      </OBText>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  room: { width: ROOM_PICTURE_SIZE, gap: NAME_GAP },
  picture: { borderRadius: 20, borderCurve: 'continuous' },
  unread: {
    position: 'absolute',
    alignSelf: 'center',
    bottom: -11,
    minWidth: 29,
    height: 19,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 16,
    backgroundColor: Color.BLACK_80,
  },
});
