import type { PushMessage } from '#/platform/push';

/** The chat that a push brings a message of. Those with an id of their own tell of something else, even in a chat. */
export const chatOfMessage = ({ data }: PushMessage) =>
  data.notificationId ? undefined : data.chatChannelExternalId;
