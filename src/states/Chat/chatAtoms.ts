import { atom } from 'jotai';

import { atomWithStorage, userScopeAtom } from '#/core/storage/atomWithStorage';
import type { ChatChannel } from '#/platform/chat/types';
import {
  GetStreamCredentialsAtom,
  GetStreamCredentialsAtomDeprecated,
} from '#/states/User/accessTokenClaimsAtoms';

export const NO_CHAT_IDENTITY = '-1';

/** Who the signed-in profile is on the chat service; "-1" for nobody. */
export const ChatExternalIdAtom = atom(
  (get) =>
    get(GetStreamCredentialsAtom)?.externalId ??
    get(GetStreamCredentialsAtomDeprecated)?.externalId ??
    NO_CHAT_IDENTITY,
);

export const TotalPendingMessageRequestsCount = userScopeAtom(0);

/** The connection to the chat service is lost. */
export const DisplayReconnectingLoader = userScopeAtom(false);

/** What a list of channels lets others see and do. */
export interface ChannelsContext {
  channels: readonly ChatChannel[];
  hasNextPage: boolean;
  reloadList(): Promise<void>;
}

export const MessagesChannelsContextAtom = userScopeAtom<ChannelsContext | undefined>(undefined);
export const MessageRequestsChannelsContextAtom = userScopeAtom<ChannelsContext | undefined>(undefined);
export const ChatroomsChannelsContextAtom = userScopeAtom<ChannelsContext | undefined>(undefined);
/** The rooms above the conversations. */
export const ChatroomsStripContextAtom = userScopeAtom<ChannelsContext | undefined>(undefined);

/** Channels that are being left, by id. */
export const PendingLeaveChannelsMapAtom = userScopeAtom<Readonly<Record<string, true>>>({});

interface ExternalChatWarning {
  warned: boolean;
  ignored: boolean;
}

/** Whether somebody was warned that the other wants to talk elsewhere, by channel id. */
export const ExternalChatWarningsAtom = atomWithStorage<Readonly<Record<string, ExternalChatWarning>>>(
  'ExternalChatWarnings',
  {},
);

/** When somebody on this device last agreed to the rules; read back as a text. */
export const HasAcknowledgedMessagingRulesAtom = atomWithStorage<Date | string | null>(
  'hasAcknowledgedMessagingRulesLastTime',
  null,
  'DeviceStorage',
);
