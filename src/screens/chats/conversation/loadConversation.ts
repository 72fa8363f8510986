import { openInTab } from '#/navigation/openInTab';
import { rememberPlace } from '#/navigation/rememberPlace';
import type { ChannelPreview } from '#/navigation/routes';
import { isReceived } from '#/platform/chat/channelState';
import type { ChatChannel } from '#/platform/chat/types';
import { CHANNEL_WATCH_MESSAGE_LIMIT } from '#/services/chats/channelQueries';
import { GetStreamClient } from '#/services/chats/GetStreamClient';
import { waitForConnection } from '#/services/chats/waitForConnection';
import { answerWithin } from '#/utils/answerWithin';

const { chat, findChannel } = GetStreamClient;

/**
 * Whether it can be shown as it is. Only members get events, so for anybody else it is as old as the last visit, and a
 * list has loaded no more than a preview.
 */
const isLoaded = ({ initialized, state }: ChatChannel) =>
  initialized &&
  state.membership !== null &&
  (!state.hasOlderMessages || state.messages.filter(isReceived).length >= CHANNEL_WATCH_MESSAGE_LIMIT);

/** The channel of a conversation that can be shown at once. */
export function getLoadedConversation(id: string) {
  const channel = chat.userId === null ? null : findChannel(id);
  return channel && isLoaded(channel) ? channel : null;
}

/** The channel with the messages that a conversation shows first. */
export async function loadConversation(id: string) {
  await waitForConnection();
  const channel = findChannel(id);
  if (!isLoaded(channel)) await channel.watch({ messages: { limit: CHANNEL_WATCH_MESSAGE_LIMIT } });
  return channel;
}

/** What comes this soon is drawn with the screen, and not after it. */
const SOON_MS = 50;

/** For whatever opens a conversation: its messages are on their way while the finger is still down. */
export const toConversation = (chatChannelExternalId: string, preview: ChannelPreview) => {
  // The screen tries again, and tells what went wrong.
  const load = () => loadConversation(chatChannelExternalId).catch(() => undefined);
  return {
    // A finger that begins to scroll asks for nothing; browsers wait as long by themselves.
    unstable_pressDelay: 50,
    onPressIn: load,
    async onPress() {
      const isStillThere = rememberPlace();
      await answerWithin(SOON_MS, load());
      if (isStillThere()) openInTab('Channel', { chatChannelExternalId, preview });
    },
  };
};
