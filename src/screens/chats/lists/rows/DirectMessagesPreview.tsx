import { StyleSheet, View } from 'react-native';

import type { ChannelRowProps } from '#/components/chats/ChatChannelList';
import { ChannelStreakBadge } from '#/components/chats/ChannelStreakBadge';
import { ChatChannelTag } from '#/components/chats/ChatChannelTag';
import { Icon } from '#/components/icons/Icon';
import { OBFastText } from '#/components/text/OBFastText';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useChatAuth } from '#/hooks/chats/useChatAuth';
import { useChatPartner } from '#/hooks/chats/useChatPartner';
import { usePendingLeaveChannels } from '#/hooks/chats/usePendingLeaveChannels';
import { useTimedText } from '#/hooks/chats/useTimedText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ChatMember, ChatMessage } from '#/platform/chat/types';
import { AppearingLate } from '#/platform/transitions/AppearingLate';
import { Color } from '#/theme/Color';
import { transformChatChannelMetadata } from '#/transformers/chat-channel/chatChannel';
import { transformSimpleMessageData } from '#/transformers/chat-channel/chatMessageData';
import { transformProfileStreamUser } from '#/transformers/chat-channel/chatUser';
import { getCurrentStreak } from '#/transformers/chat-channel/streak';
import { formatDateDistance } from '#/transformers/formatting/moments';
import { useGetLastMessageText } from './useGetLastMessageText';
import { PressableRow } from './PressableRow';
import { getPartnerName, getPartnerPreview, PartnerPicture } from './PartnerPicture';
import { rowStyles, TEXTS_AFTER_MS } from './rowStyles';
import { useGetA11yProps } from './UnreadMessagesCount';

/** Where a request of one's own came from, for as long as nobody has answered it. */
function getPreviewBadge(me: string, other?: ChatMember, lastMessage?: ChatMessage, trigger?: string) {
  if (other?.status !== 'pending' || lastMessage?.user?.id !== me) return null;
  if (transformSimpleMessageData(lastMessage)?.messageTrigger === 'BulkDM') return 'onboarding';
  return trigger === 'blast' ? 'blast' : null;
}

/** A conversation between two. */
export function DirectMessagesPreview({ channel, lastMessage, unread }: ChannelRowProps) {
  const { t } = useLocalization();
  const { externalId } = useChatAuth();
  const { isPendingLeaveChannel } = usePendingLeaveChannels();
  const data = useChannelState(channel, (state) => state.data);
  const me = useChannelState(channel, (state) => state.membership);
  const other = useChatPartner(channel);
  const member = other?.user && transformProfileStreamUser(other.user);
  const name = getPartnerName(other?.user);
  const text = useGetLastMessageText(lastMessage);
  const age = useTimedText(() => formatDateDistance({ date: lastMessage?.created_at ?? Date.now() }));
  const tag = me?.status === 'pending' ? transformChatChannelMetadata(data).artistChatTag : undefined;
  const badge = getPreviewBadge(externalId, other, lastMessage, data.trigger);
  const isPinned = !!me?.pinned_at;
  const hasNews = unread > 0;
  const { accessibilityLabel } = useGetA11yProps({ unreadMessages: unread });

  return (
    <PressableRow
      channel={channel}
      name={name}
      member={member}
      isLeaving={isPendingLeaveChannel(channel.id)}
      preview={getPartnerPreview(other?.user)}
      label={[name, hasNews && accessibilityLabel, text, age].filter(Boolean).join(', ')}
    >
      <View style={rowStyles.content}>
        <PartnerPicture user={other?.user} />
        <View style={rowStyles.texts}>
          <AppearingLate after={TEXTS_AFTER_MS}>
            <View style={styles.texts}>
              <View style={rowStyles.line}>
                <OBFastText variant="14BoldParagraph" numberOfLines={1} style={rowStyles.shrinking}>
                  {name}
                </OBFastText>
                {isPinned && <Icon name="pin" size={13} color={Color.LOVE_PINK} />}
                {tag && (
                  <ChatChannelTag
                    name={tag.name}
                    tagColour={tag.colour}
                    picture={tag.picture}
                    containerStyle={[styles.inLine, styles.tag]}
                  />
                )}
                {badge && (
                  <View style={[styles.badge, styles.inLine]}>
                    <OBFastText variant="10RegularParagraph" color={Color.PURPLE} transform="capitalize">
                      {t('messages.preview.sentTriggerBy', { triggerBy: badge })}
                    </OBFastText>
                  </View>
                )}
                <View style={styles.streak}>
                  <ChannelStreakBadge count={getCurrentStreak(me?.oblune_data)} />
                </View>
              </View>
              <View style={styles.message}>
                <OBFastText
                  variant="14RegularParagraph"
                  color={hasNews ? Color.WHITE_95_SOLID : Color.WHITE_50}
                  numberOfLines={1}
                  style={rowStyles.shrinking}
                >
                  {text}
                </OBFastText>
                <OBFastText
                  variant="14RegularParagraph"
                  color={Color.WHITE_50}
                  numberOfLines={1}
                  style={styles.age}
                >
                  {text ? `· ${age}` : age}
                </OBFastText>
              </View>
            </View>
          </AppearingLate>
        </View>
        <Icon name="dot" size={12} color={hasNews ? Color.STAR_BLUE : Color.TRANSPARENT} />
      </View>
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 4 },
  message: { flexDirection: 'row' },
  age: { flexShrink: 0, marginLeft: 4 },
  // It begins with a space of its own.
  streak: { marginLeft: -4 },
  // Taller than its line, which must not grow.
  inLine: { marginVertical: -4 },
  // Who writes matters more than what they listen to.
  tag: { flexShrink: 8 },
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: Color.PURPLE_10,
  },
});
