import type { ChatChannel } from '#/platform/chat/types';
import { LoggerService } from '#/core/logger/LoggerService';
import { withRetry } from '#/core/withRetry';
import { getTranslation } from '#/localization/translator';
import { reportFailure } from '#/services/toast/reportFailure';
import { showErrorToast } from '#/services/toast/systemToasts';
import { isArtistChannel, isCommunityChannel } from '#/transformers/chat-channel/channelKinds';
import { openInTab } from './openInTab';
import { openOverTabs } from './openOverTabs';

/** A refusal by the service is final. */
const hasNoAnswer = (error: unknown) => typeof (error as { status?: unknown } | null)?.status !== 'number';

/** The channel if the signed-in user belongs to it. The chat's client is loaded when it is first needed. */
export async function findOwnChannel(chatChannelExternalId: string): Promise<ChatChannel | undefined> {
  const [{ GetStreamClient }, { waitForConnection }, { getMemberFilters }] = await Promise.all([
    import('#/services/chats/GetStreamClient'),
    import('#/services/chats/waitForConnection'),
    import('#/services/chats/channelQueries'),
  ]);
  await waitForConnection();
  const { chat } = GetStreamClient;
  const filters = getMemberFilters(chatChannelExternalId, chat.userId!);
  const [channel] = await withRetry(() => chat.queryChannels(filters), {
    retries: 2,
    initialDelay: 300,
    isWorthwhile: hasNoAnswer,
  });
  return channel;
}

export interface ChannelToOpen {
  chatChannelExternalId: string;
  /** "navigate" goes back to the conversation if it is open in this tab. */
  action?: 'navigate' | 'push';
  /** Called just before a screen opens, so that callers can close their sheet. */
  onBeforeNavigate?(): void;
  /** The user doesn't belong to the channel, or there is none. */
  onAborted?(): void;
  /** Asked before anything opens: the person may have gone elsewhere in the meantime. */
  isStillWanted?(): boolean;
}

let lastRequest = 0;

/** Opens a conversation of the user's own. Of several requested at once only the last one opens. */
export async function openOwnChatChannel({
  chatChannelExternalId,
  action = 'push',
  onBeforeNavigate,
  onAborted,
  isStillWanted = () => true,
}: ChannelToOpen): Promise<void> {
  const request = ++lastRequest;
  const isWanted = () => request === lastRequest && isStillWanted();
  try {
    const channel = await findOwnChannel(chatChannelExternalId);
    if (!isWanted()) return;
    if (!channel) return onAborted?.();
    if (!channel.initialized) await channel.watch();
    if (!isWanted()) return;
    onBeforeNavigate?.();
    openInTab('Channel', { chatChannelExternalId, streamChannelType: channel.type }, { action });
  } catch (error) {
    if (isWanted()) reportFailure('useNavigateChatChannelSafe failed', { error });
    else LoggerService.warn('[Navigation] A conversation that nobody waits for was not found', { error });
  }
}

/** For links and pushes, which only know a channel's id: non-members are offered to join. */
export const openChatChannel = (
  chatChannelExternalId: string,
  options: Omit<ChannelToOpen, 'chatChannelExternalId' | 'onAborted'> & { defaultImage?: string | null } = {},
) =>
  openOwnChatChannel({
    ...options,
    chatChannelExternalId,
    onAborted() {
      if (isCommunityChannel(chatChannelExternalId))
        openOverTabs('JoinCommunityChatChannel', { chatChannelExternalId });
      else if (isArtistChannel(chatChannelExternalId))
        openOverTabs('JoinArtistChatRoom', { chatChannelExternalId, defaultImage: options.defaultImage });
      else showErrorToast(getTranslation('chat.channelDeleted.title'));
    },
  });
