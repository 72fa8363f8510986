import { GetUnreadChatCountsDocument, type GetUnreadChatCountsQuery } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { getAuthTokenClaims } from '#/api/oblune/session/accessTokenClaims';
import { LoggerService } from '#/core/logger/LoggerService';
import { pauseBeforeAsking } from '#/core/query/askAgainWhenMissing';
import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { appState } from '#/platform/app-state';
import type { ChatUser } from '#/platform/chat/types';
import { refreshSession } from '#/services/session/session';
import {
  ChatExternalIdAtom,
  NO_CHAT_IDENTITY,
  TotalPendingMessageRequestsCount,
} from '#/states/Chat/chatAtoms';
import { UnreadChannelCountsAtom } from '#/states/Chat/unreadCountAtoms';
import { GetStreamCredentialsAtomDeprecated } from '#/states/User/accessTokenClaimsAtoms';
import { isArtistChannel, isPrivateChannel } from '#/transformers/chat-channel/channelKinds';
import { GetStreamClient } from './GetStreamClient';

const getIdentity = () => AppAtomStore.get(ChatExternalIdAtom);

function readClaim(context: Record<string, unknown>) {
  const accessToken = ObluneClient.getTokens()?.accessToken;
  if (!accessToken) {
    LoggerService.warn('[GetStream] tokenProvider: no access token in storage', context);
    return undefined;
  }
  try {
    const { getStreamChatAuth } = getAuthTokenClaims(accessToken);
    if (!getStreamChatAuth)
      LoggerService.warn('[GetStream] tokenProvider: getStreamChatAuth claim missing in JWT', context);
    return getStreamChatAuth;
  } catch (error) {
    LoggerService.warn('[GetStream] Failed to decode access token', { ...context, error });
    return undefined;
  }
}

/** Supplies the chat service with tokens; an empty string when there is none. */
async function supplyChatToken(refused: string | null): Promise<string> {
  const context = { externalId: getIdentity(), appState: appState.current() };
  let claim = readClaim(context);
  if (claim && claim === refused) {
    LoggerService.info('[GetStream] tokenProvider: token refused, refreshing JWT', context);
    await refreshSession();
    claim = readClaim(context);
  }
  if (claim) {
    LoggerService.info('[GetStream] tokenProvider: returning JWT-claim token', context);
    return claim;
  }
  const stored = AppAtomStore.get(GetStreamCredentialsAtomDeprecated)?.accessToken;
  if (stored) {
    LoggerService.warn('[GetStream] tokenProvider: falling back to deprecated atom', context);
    return stored;
  }
  LoggerService.error('[GetStream] tokenProvider: no token available, Stream will reject', context);
  return '';
}

/** Resolves to the chat user's id once the service has accepted them, to null for a profile without one. */
export async function connectToChat(extra: Pick<ChatUser, 'name' | 'image'>) {
  const externalId = getIdentity();
  if (externalId === NO_CHAT_IDENTITY) {
    LoggerService.warn('[GetStream] Credentials missing for connection', { externalId });
    return null;
  }
  await GetStreamClient.connect({ ...extra, id: externalId }, supplyChatToken);
  return externalId;
}

interface UnreadChatCounts {
  pendingMessageRequestsCount: number;
  unreadArtistChannelsCount: number;
  unreadPrivateChannelsCount: number;
}

async function getPendingCount() {
  try {
    const answer = await obluneFetch<GetUnreadChatCountsQuery>(GetUnreadChatCountsDocument)();
    return answer.getUnreadChatCounts.pendingMessageRequestsCount;
  } catch (error) {
    LoggerService.warn('Error fetching pending message requests count', { error });
    return 0;
  }
}

export async function getUnreadChatCounts(): Promise<UnreadChatCounts | null> {
  if (getIdentity() === NO_CHAT_IDENTITY) return null;
  try {
    const [channels, pendingMessageRequestsCount] = await Promise.all([
      GetStreamClient.chat.getUnreadChannels(),
      getPendingCount(),
    ]);
    const count = (isKind: (id: string) => boolean) =>
      channels.filter(({ channel_id, is_request }) => isKind(channel_id) && !is_request).length;
    return {
      pendingMessageRequestsCount,
      unreadArtistChannelsCount: count(isArtistChannel),
      unreadPrivateChannelsCount: count(isPrivateChannel),
    };
  } catch (error) {
    LoggerService.error('Error fetching unread chat counts', { error });
    return null;
  }
}

const getTotalUnreadFromCounts = ({
  unreadArtistChannelsCount,
  unreadPrivateChannelsCount,
}: Omit<UnreadChatCounts, 'pendingMessageRequestsCount'>) =>
  unreadArtistChannelsCount + unreadPrivateChannelsCount;

export const setTotalPendingMessageRequestsCount = (count: number) =>
  AppAtomStore.set(TotalPendingMessageRequestsCount, Math.max(0, count));

let nextCount: ReturnType<typeof setTimeout> | undefined;

/** Refetches the unread counts until they are known. Drops an answer that belongs to the previous user. */
export async function refetchUnreadChatCounts(triedBefore = 0) {
  clearTimeout(nextCount);
  const session = currentSession();
  const counts = await LoggerService.duration('[RefetchUnreadChatCounts] Execution', getUnreadChatCounts);
  if (getIdentity() === NO_CHAT_IDENTITY || !isCurrentSession(session)) return;
  if (!counts) {
    nextCount = setTimeout(
      () => void refetchUnreadChatCounts(triedBefore + 1),
      pauseBeforeAsking(triedBefore),
    );
    return;
  }
  const { pendingMessageRequestsCount, ...unread } = counts;
  setTotalPendingMessageRequestsCount(pendingMessageRequestsCount);
  AppAtomStore.set(UnreadChannelCountsAtom, { total: getTotalUnreadFromCounts(unread), ...unread });
}
