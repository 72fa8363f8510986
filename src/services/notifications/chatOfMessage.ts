import type { PushMessage } from '#/platform/push';

/** The chat that a push brings a message of: not that of a request to join it, or of the answer to one. */
export const chatOfMessage = ({ data }: PushMessage) =>
  data.notificationType?.startsWith('CHAT_CHANNEL_JOIN_REQUEST') ? undefined : data.chatChannelExternalId;
