import { randomUUID } from 'expo-crypto';

import { LoggerService } from '#/core/logger/LoggerService';
import { ServiceSettings, STREAMIO_API_KEY, STREAMIO_APP_ID } from '#/core/settings/buildConstants';
import { appState } from '#/platform/app-state';
import { createChatClient } from '#/platform/chat/createChatClient';
import type { ChatUser, SendGate, SupplyToken } from '#/platform/chat/types';
import { files } from '#/platform/files';
import { network } from '#/platform/network';
import { createListeners } from '#/platform/observable';
import { getStreamChannelTypeFromChannelId } from '#/transformers/chat-channel/channelKinds';
import { waitingRoom } from './waitingRoom';

const source = 'GetStreamAppClient';

let gate: SendGate = () => true;
const beginnings = createListeners<true>();

const client = createChatClient({
  url: ServiceSettings.chatUrl,
  timeoutMs: 10_000,
  async beforeSendMessage(channel, ...message) {
    const shouldSend = await gate(channel, ...message);
    LoggerService.debug('[StreamIO Proxy] channel.sendMessage intercepted', {
      chatChannelId: channel.cid,
      shouldSend,
    });
    return shouldSend;
  },
  isAway: () => appState.current() !== 'active',
  createId: randomUUID,
  appendFile: files.appendTo,
  waitingRoom,
  onAnswer({ url, method, status }) {
    if (status < 400)
      LoggerService.info('GetStream API request', { source, httpStatusCode: status, url, method });
    if (status >= 500)
      LoggerService.warn('GetStream API error', { source, errorHttpStatusCode: status, url, method });
  },
});

appState.subscribe(() => client.retryNow());
network.subscribe(() => client.retryNow());

/** The app's one chat client. Only import it from lazily loaded code: the start does without it. */
export const GetStreamClient = {
  chat: client,
  findChannel: (id: string) => client.getChannelById(getStreamChannelTypeFromChannelId(id), id),
  async connect({ id, ...extra }: Pick<ChatUser, 'id' | 'name' | 'image'>, supplyToken: SupplyToken) {
    if (!STREAMIO_API_KEY || !STREAMIO_APP_ID) throw new Error('Stream IO credentials are not defined');
    const connection = client.connect({ ...extra, id }, supplyToken);
    beginnings.tell(true);
    await connection;
  },
  /** Resolves once somebody begins to connect: the client takes requests from then on. */
  nextConnection: beginnings.next,
  /** Handed in from above, since the gate opens screens. */
  setSendGate(next: SendGate) {
    gate = next;
  },
};
