import { StyleSheet, View } from 'react-native';

import type { ChannelRowProps } from '#/components/chats/ChatChannelList';
import { ChannelStreakBadge } from '#/components/chats/ChannelStreakBadge';
import { ChatChannelTag } from '#/components/chats/ChatChannelTag';
import { Icon } from '#/components/icons/Icon';
import { OBFastText } from '#/components/text/OBFastText';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useChatAuth } from '#/hooks/chats/useChatAuth';
import { useChatPartner } from '#/hooks/chats/useChatPartner';
import { useTimedText } from '#/hooks/state/useTimedText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ChatMember, ChatMessage } from '#/platform/chat/types';
import { Color } from '#/theme/Color';
import { transformChatChannelMetadata } from '#/transformers/chat-channel/chatChannel';
import { transformSimpleMessageData } from '#/transformers/chat-channel/chatMessageData';
import { transformProfileStreamUser } from '#/transformers/chat-channel/chatUser';
import { getCurrentStreak } from '#/transformers/chat-channel/streak';
import { formatDateDistance } from '#/transformers/formatting/moments';
import { getPartnerName, getPartnerPreview, PartnerPicture } from './PartnerPicture';
import { PreviewFrame } from './PreviewFrame';

/** Where a request of one's own came from, for as long as nobody has answered it. */
function getPreviewBadge(me: string, other?: ChatMember, lastMessage?: ChatMessage, trigger?: string) {
  if (other?.status !== 'pending' || lastMessage?.user?.id !== me) return null;
  if (transformSimpleMessageData(lastMessage)?.messageTrigger === 'BulkDM') return 'onboarding';
  return trigger === 'blast' ? 'blast' : null;
}

/** A conversation between two. */
export function DirectMessagesPreview(row: ChannelRowProps) {
  const { channel, lastMessage } = row;
  const { t } = useLocalization();
  const { externalId } = useChatAuth();
  const data = useChannelState(channel, (state) => state.data);
  const me = useChannelState(channel, (state) => state.membership);
  const other = useChatPartner(channel);
  const age = useTimedText(() => formatDateDistance({ date: lastMessage?.created_at ?? Date.now() }));
  const streak = useTimedText(() => getCurrentStreak(me?.oblune_data));
  const tag = me?.status === 'pending' ? transformChatChannelMetadata(data).artistChatTag : undefined;
  const badge = getPreviewBadge(externalId, other, lastMessage, data.trigger);

  return (
    <PreviewFrame
      {...row}
      name={getPartnerName(other?.user)}
      member={other?.user && transformProfileStreamUser(other.user)}
      preview={getPartnerPreview(other?.user)}
      picture={<PartnerPicture user={other?.user} />}
      isPinned={!!me?.pinned_at}
      age={age}
      news={<Icon name="dot" size={12} color={row.unread > 0 ? Color.STAR_BLUE : Color.TRANSPARENT} />}
    >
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
          <OBFastText variant="10RegularParagraph" color={Color.PURPLE_DARK} transform="capitalize">
            {t('messages.preview.sentTriggerBy', { triggerBy: badge })}
          </OBFastText>
        </View>
      )}
      <View style={styles.streak}>
        <ChannelStreakBadge count={streak} />
      </View>
    </PreviewFrame>
  );
}

const styles = StyleSheet.create({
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
