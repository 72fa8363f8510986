import { useAtomValue } from 'jotai';

import { connectToChat, getUnreadChatCounts } from '#/services/chats/chatSession';
import { GetStreamClient } from '#/services/chats/GetStreamClient';
import { ChatExternalIdAtom } from '#/states/Chat/chatAtoms';

const disconnect = () => GetStreamClient.chat.disconnect();

/** `externalId` is the signed-in profile's id on the chat service, "-1" for nobody. */
export const useChatAuth = () => ({
  externalId: useAtomValue(ChatExternalIdAtom),
  connect: connectToChat,
  disconnect,
  getUnreadChatCounts,
});
