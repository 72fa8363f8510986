import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { CHANNEL_PLACEHOLDER } from '#/components/chats/channelPlaceholder';
import type { ChannelRowProps } from '#/components/chats/ChatChannelList';
import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBFastText } from '#/components/text/OBFastText';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { AppearingLate } from '#/platform/transitions/AppearingLate';
import { Color } from '#/theme/Color';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { useGetLastMessageText } from './useGetLastMessageText';
import { PressableRow } from './PressableRow';
import { PICTURE_SIZE, rowStyles, TEXTS_AFTER_MS } from './rowStyles';
import { UnreadMessagesCount, useGetA11yProps } from './UnreadMessagesCount';

/** An artist's room, a community channel, or a channel of no known kind. */
export function ChatroomPreviewRow({ channel, lastMessage, unread }: ChannelRowProps) {
  const data = useChannelState(channel, (state) => state.data);
  const isPinned = useChannelState(channel, ({ membership }) => !!membership?.pinned_at);
  const { name = '', image, avatarColourMix = 1, channel_type: kind, member_count: memberCount } = data;
  const text = useGetLastMessageText(lastMessage);
  const hasNews = unread > 0;
  const { accessibilityLabel } = useGetA11yProps({ unreadMessages: unread });
  return (
    <PressableRow
      channel={channel}
      name={name}
      preview={{
        name,
        picture: image,
        avatarColourMix,
        memberCount,
        channelType: kind ?? ChannelType.Unknown,
      }}
      label={[name, hasNews && accessibilityLabel, text].filter(Boolean).join(', ')}
    >
      <View style={rowStyles.content}>
        {kind ? (
          <Avatar
            size={PICTURE_SIZE}
            imageAvatarProps={{ src: image, style: styles.picture }}
            letterAvatarProps={{ text: name, fontSize: 32, avatarColourMix, style: styles.picture }}
          />
        ) : (
          <ObluneImage source={image ?? CHANNEL_PLACEHOLDER} style={styles.unknown} />
        )}
        <View style={rowStyles.texts}>
          <AppearingLate after={TEXTS_AFTER_MS}>
            <View style={styles.texts}>
              <View style={rowStyles.line}>
                <OBFastText variant="14BoldParagraph" numberOfLines={1} style={rowStyles.shrinking}>
                  {name}
                </OBFastText>
                {kind && isPinned && <Icon name="pin" size={13} color={Color.LOVE_PINK} />}
              </View>
              <OBFastText
                variant="14RegularParagraph"
                color={hasNews ? Color.WHITE_95_SOLID : Color.WHITE_50}
                numberOfLines={1}
              >
                {text}
              </OBFastText>
            </View>
          </AppearingLate>
        </View>
        {hasNews && <UnreadMessagesCount unreadMessages={unread} />}
      </View>
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 12, borderCurve: 'continuous' },
  unknown: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: 8, backgroundColor: Color.BLACK_20 },
  texts: { gap: 4 },
});
