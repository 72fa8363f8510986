import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { appState } from '#/platform/app-state';
import type { ChannelData, ChatEvent } from '#/platform/chat/types';
import { ChatExternalIdAtom, DisplayReconnectingLoader, NO_CHAT_IDENTITY } from '#/states/Chat/chatAtoms';
import { LastReceivedChatSenderAtom, UnreadChannelCountsAtom } from '#/states/Chat/unreadCountAtoms';
import { ActiveProfile } from '#/states/User/userAtoms';
import {
  ChannelType,
  isArtistChannel,
  isCommunityChannel,
  isPrivateChannel,
} from '#/transformers/chat-channel/channelKinds';
import { transformProfileStreamUser } from '#/transformers/chat-channel/chatUser';
import { growingPause } from '#/utils/growingPause';
import { ChatAnalytics } from './chatAnalytics';
import { connectToChat, refetchUnreadChatCounts, setTotalPendingMessageRequestsCount } from './chatSession';
import { GetStreamClient } from './GetStreamClient';

/** Many messages at once are counted together. */
const COUNT_AFTER_MS = 1500;

const NOTHING_UNREAD = { total: 0, unreadArtistChannelsCount: 0, unreadPrivateChannelsCount: 0 };

const isGetStreamChannelAdditionalData = (value: unknown): value is ChannelData =>
  typeof value === 'object' && value !== null;

/** The unread counts once a channel has been read. */
export function afterRead(counts: typeof NOTHING_UNREAD, cid: string) {
  const wasPrivate = isPrivateChannel(cid) && counts.unreadPrivateChannelsCount > 0;
  const wasArtist = isArtistChannel(cid) && counts.unreadArtistChannelsCount > 0;
  if (counts.total <= 0 || !(wasPrivate || wasArtist)) return counts;
  return {
    total: counts.total - 1,
    unreadArtistChannelsCount: counts.unreadArtistChannelsCount - Number(wasArtist),
    unreadPrivateChannelsCount: counts.unreadPrivateChannelsCount - Number(wasPrivate),
  };
}

/** Keeps the signed-in profile connected, and what the whole app shows of its conversations up to date. */
export function startChatConnection() {
  const { chat } = GetStreamClient;
  let identity: string | null = null;
  let isConnected = false;
  let failures = 0;
  let nextTry: ReturnType<typeof setTimeout> | undefined;
  let nextCount: ReturnType<typeof setTimeout> | undefined;
  let lostAt: number | null = null;
  let disconnectCount = 0;

  const whoIsIt = () => {
    const externalId = AppAtomStore.get(ChatExternalIdAtom);
    return AppAtomStore.get(ActiveProfile) && externalId !== NO_CHAT_IDENTITY ? externalId : null;
  };

  const getContext = () => ({ userId: identity, appState: appState.current() });

  async function enter(userId: string) {
    const profile = AppAtomStore.get(ActiveProfile);
    if (!profile) return;
    try {
      await connectToChat({ name: profile.name, ...(profile.picture && { image: profile.picture }) });
      if (identity !== userId) return;
      isConnected = true;
      failures = 0;
      LoggerService.info('[GetStream] User connected successfully', getContext());
      void refetchUnreadChatCounts();
    } catch (error) {
      if (identity !== userId) return;
      LoggerService.error('[GetStream] User connection failed', { error, appState: appState.current() });
      nextTry = setTimeout(() => void enter(userId), growingPause(failures++));
    }
  }

  function leave(userId: string) {
    clearTimeout(nextTry);
    clearTimeout(nextCount);
    nextCount = undefined;
    if (isConnected)
      LoggerService.info('[GetStream] Disconnecting user', { ...getContext(), disconnectCount });
    const startedAt = Date.now();
    const getOutcome = () => ({ userId, durationMs: Date.now() - startedAt });
    chat.disconnect().then(
      () => LoggerService.info('[GetStream] User disconnected', getOutcome()),
      (error) => LoggerService.warn('[GetStream] Disconnect failed', { error, ...getOutcome() }),
    );
    isConnected = false;
    failures = 0;
    lostAt = null;
    disconnectCount = 0;
    AppAtomStore.set(UnreadChannelCountsAtom, NOTHING_UNREAD);
    setTotalPendingMessageRequestsCount(0);
    AppAtomStore.set(LastReceivedChatSenderAtom, null);
    AppAtomStore.set(DisplayReconnectingLoader, false);
  }

  /** Nobody may use the connection of the previous user. */
  function follow() {
    const next = whoIsIt();
    if (next === identity) return;
    if (identity) leave(identity);
    identity = next;
    if (next) void enter(next);
  }

  /** Communities aren't counted. */
  function countSoon(cid?: string) {
    if (isCommunityChannel(cid)) return;
    nextCount ??= setTimeout(() => {
      nextCount = undefined;
      void refetchUnreadChatCounts();
    }, COUNT_AFTER_MS);
  }

  function hearOfUnread({ type, cid, message, user }: ChatEvent) {
    const sender = message?.user ?? user;
    if (type === 'message.new' || type === 'notification.message_new') {
      if (!sender || sender.id === identity) return;
      AppAtomStore.set(LastReceivedChatSenderAtom, transformProfileStreamUser(sender));
    }
    // What came since the last count isn't part of it yet.
    if (type === 'notification.mark_read' && cid && !nextCount)
      AppAtomStore.set(UnreadChannelCountsAtom, (counts) => afterRead(counts, cid));
    // Also after what was just subtracted: the counts may have been on their way.
    countSoon(cid);
  }

  function hearOfConnection(online: boolean) {
    AppAtomStore.set(DisplayReconnectingLoader, !online);
    if (!online) disconnectCount++;
    const context = { ...getContext(), disconnectCount };
    if (online) {
      const offlineDurationMs = lostAt === null ? undefined : Date.now() - lostAt;
      LoggerService.info('[GetStream] Connection restored', { ...context, offlineDurationMs });
    } else LoggerService.warn('[GetStream] Connection lost', context);
    lostAt = online ? null : Date.now();
  }

  function reportOwnMessage({ message, channel_id, channel_type, channel_custom }: ChatEvent) {
    if (!isGetStreamChannelAdditionalData(channel_custom) || !channel_id || !channel_type) return;
    // The two of a conversation keep the places that they had in its first message.
    const { from_profile_id, to_profile_id } = channel_custom;
    const isAnswer = to_profile_id === AppAtomStore.get(ActiveProfile)?.id;
    ChatAnalytics.trackChatMessageSent({
      type: channel_custom.channel_type ?? ChannelType.Unknown,
      receiverProfileId: isAnswer ? from_profile_id : to_profile_id,
      channelId: channel_id,
      isQuickMessage: !!message?.is_quick_message,
      sourceScreen: message?.source_screen ?? 'chat_channel',
    });
  }

  const subscription = chat.on((event) => {
    if (event.unread_channels !== undefined) hearOfUnread(event);
    // Removing the channel also removes its unread messages, and one may come back.
    const isOwnMembership = event.type === 'member.updated' && event.member?.user_id === identity;
    if (isOwnMembership || event.type === 'channel.hidden' || event.type === 'channel.deleted')
      countSoon(event.cid);
    if (event.type === 'connection.changed') hearOfConnection(!!event.online);
    if (event.type === 'connection.recovered') {
      LoggerService.info('[GetStream] Connection recovered (events synced)', getContext());
      void refetchUnreadChatCounts();
    }
    if (event.type === 'message.new' && event.user?.id === identity) reportOwnMessage(event);
  });
  const stops = [
    AppAtomStore.sub(ChatExternalIdAtom, follow),
    AppAtomStore.sub(ActiveProfile, follow),
    subscription.unsubscribe,
  ];
  follow();

  return () => {
    stops.forEach((stop) => stop());
    if (identity) leave(identity);
    identity = null;
  };
}
