import { useAtomValue, useSetAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { AvatarWithOnlineStatus } from '#/components/avatars/AvatarWithOnlineStatus';
import { CHANNEL_PLACEHOLDER } from '#/components/chats/channelPlaceholder';
import type { ChannelRowProps } from '#/components/chats/ChatChannelList';
import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useChatPartner } from '#/hooks/chats/useChatPartner';
import type { ChatChannel } from '#/platform/chat/types';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { transformProfileStreamUser } from '#/transformers/chat-channel/chatUser';
import { formatGetStreamHandle, formatGetStreamName } from '#/transformers/chat-channel/chatUserNames';
import { SelectedChannelsAtom, ToggleChannelAtom } from './selectedChannels';

const PICTURE_SIZE = 48;
const ROOM = 'Chatroom';

/** A chat that can be ticked. */
export function SelectableMessagePreview({ channel }: ChannelRowProps) {
  switch (channel.data.channel_type) {
    case ChannelType.Private:
      return <SelectableDirectMessagesPreview channel={channel} />;
    case ChannelType.Artist:
      return <SelectableArtistMessagePreview channel={channel} />;
    default:
      return <SelectableDefaultMessagePreview channel={channel} />;
  }
}

function SelectableDirectMessagesPreview({ channel }: { channel: ChatChannel }) {
  const user = useChatPartner(channel)?.user;
  const member = user && transformProfileStreamUser(user);
  const name = formatGetStreamName(member);
  return (
    <Row channel={channel} title={formatGetStreamHandle(member, false)} subtitle={name}>
      <AvatarWithOnlineStatus
        size={PICTURE_SIZE}
        isOnline={member?.online}
        imageAvatarProps={{ src: member?.picture }}
        letterAvatarProps={{ text: name, avatarColourMix: member?.avatarColourMix ?? 1 }}
      />
    </Row>
  );
}

function SelectableArtistMessagePreview({ channel }: { channel: ChatChannel }) {
  const { name = '', image, avatarColourMix = 1 } = useChannelState(channel, ({ data }) => data);
  return (
    <Row channel={channel} title={name} subtitle={ROOM}>
      <Avatar
        size={PICTURE_SIZE}
        imageAvatarProps={{ src: image, style: styles.square }}
        letterAvatarProps={{ text: name, avatarColourMix, style: styles.square }}
      />
    </Row>
  );
}

function SelectableDefaultMessagePreview({ channel }: { channel: ChatChannel }) {
  const { name = '', image } = useChannelState(channel, ({ data }) => data);
  return (
    <Row channel={channel} title={name} subtitle={ROOM}>
      <ObluneImage source={image || CHANNEL_PLACEHOLDER} style={[styles.picture, styles.square]} />
    </Row>
  );
}

interface RowProps {
  channel: ChatChannel;
  title: string;
  subtitle: string;
  children: React.ReactNode;
}

function Row({ channel, title, subtitle, children }: RowProps) {
  const isSelected = useAtomValue(SelectedChannelsAtom).includes(channel.id);
  const toggle = useSetAtom(ToggleChannelAtom);
  return (
    <PressableHighlight
      role="checkbox"
      aria-checked={isSelected}
      aria-label={title || subtitle}
      haptic="selection"
      onPress={() => toggle(channel.id)}
      style={styles.row}
    >
      {children}
      <View style={styles.texts}>
        <OBText variant="14BoldParagraph" numberOfLines={1}>
          {title}
        </OBText>
        <OBText variant="12RegularParagraph" color={Color.WHITE_50} numberOfLines={1}>
          {subtitle}
        </OBText>
      </View>
      <View style={[styles.mark, isSelected && styles.marked]}>
        {isSelected && <Icon name="tick" size={12} />}
      </View>
    </PressableHighlight>
  );
}

export const SelectableMessagePreviewSkeleton = () => (
  <View style={styles.row}>
    <Skeleton width={PICTURE_SIZE} height={PICTURE_SIZE} radius={12} />
    <View style={styles.texts}>
      <Skeleton width="50%" height={14} radius={4} />
      <Skeleton width="70%" height={12} radius={4} />
    </View>
    <View style={styles.mark} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  square: { borderRadius: 12, borderCurve: 'continuous' },
  texts: { flex: 1, gap: 4 },
  mark: { ...disc(22), borderWidth: 1.5, borderColor: Color.WHITE_40 },
  marked: { borderColor: Color.STAR_BLUE, backgroundColor: Color.STAR_BLUE },
});
