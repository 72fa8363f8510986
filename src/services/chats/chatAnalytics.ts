import { ChatChannelType, DirectMessageResponseDecision } from '#/api/oblune/graphql/generated';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';

interface SentMessage {
  type: ChannelType;
  channelId: string;
  receiverProfileId?: number;
  isQuickMessage: boolean;
  sourceScreen: string;
  isOriginalRequest?: boolean;
}

const ROOM_TYPES: Partial<Record<string, string>> = {
  [ChatChannelType.ARTIST]: 'artist',
  [ChatChannelType.ITEM]: 'event',
};

const CHANNEL_TYPES: Partial<Record<ChannelType, string>> = {
  [ChannelType.Artist]: 'chatroom',
  [ChannelType.Private]: 'DM',
  [ChannelType.Community]: 'community',
};

const RESPONSES = {
  [DirectMessageResponseDecision.Accept]: AnalyticsEvent.CHAT_REQUEST_ACCEPTED,
  [DirectMessageResponseDecision.Decline]: AnalyticsEvent.CHAT_REQUEST_DECLINED,
  [DirectMessageResponseDecision.Block]: AnalyticsEvent.CHAT_REQUEST_BLOCKED,
};

const trackJoined = (chat_room_id: string, chat_room_type: string, onboarding: boolean) =>
  Analytics.trackEvent(AnalyticsEvent.CHAT_CHATROOM_JOINED, { chat_room_id, chat_room_type, onboarding });

/** Every event about conversations. */
export const ChatAnalytics = {
  trackChatJoined({ type, chatChannelExternalId }: Pick<ChatChannel, 'type' | 'chatChannelExternalId'>) {
    const roomType = ROOM_TYPES[type];
    if (roomType) trackJoined(chatChannelExternalId, roomType, false);
  },

  trackOnboardingChatChannelJoined: ({ chatChannelExternalId }: { chatChannelExternalId: string }) =>
    trackJoined(chatChannelExternalId, 'artist', true),

  trackChatMessageSent({ type, channelId, isOriginalRequest = false, ...message }: SentMessage) {
    const channelType = CHANNEL_TYPES[type];
    if (!channelType) return;
    const isPrivate = type === ChannelType.Private;
    Analytics.trackEvent(AnalyticsEvent.CHAT_MESSAGE_SENT, {
      channel_type: channelType,
      channel_id: channelId,
      is_quick_message: message.isQuickMessage,
      source_screen: message.sourceScreen,
      receiver_profile_id: isPrivate ? message.receiverProfileId : undefined,
      message_trigger: 'regular',
      ...(isPrivate && { is_original_request: isOriginalRequest }),
    });
  },

  trackChatRequestResponse: ({
    senderProfileId,
    response,
  }: {
    senderProfileId: number;
    response: DirectMessageResponseDecision;
  }) => Analytics.trackEvent(RESPONSES[response], { sender_profile_id: senderProfileId }),
};
