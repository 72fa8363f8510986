import { SecureStorage } from '#/api/oblune/session/SecureStorage';
import { LoggerService } from '#/core/logger/LoggerService';
import { registerReset } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import type { ChatOptions } from '#/platform/chat/createSession';
import type { WaitingMessage } from '#/platform/chat/types';
import { ChatExternalIdAtom, NO_CHAT_IDENTITY } from '#/states/Chat/chatAtoms';

const keyOf = (userId: string) => `waiting-chat-messages-${userId}`;

/** Holds private messages, so it uses the secure store, and each person's stay theirs when somebody else signs in. */
export const waitingRoom: ChatOptions['waitingRoom'] = {
  read: (userId) => SecureStorage.getObject<WaitingMessage[]>(keyOf(userId)) ?? [],
  write(userId, messages) {
    try {
      SecureStorage.setItem(keyOf(userId), messages);
    } catch (error) {
      // The message goes out all the same, unless the app is closed first.
      LoggerService.warn('[Chat] A waiting message could not be kept', { error });
    }
  },
};

const getOwner = () => AppAtomStore.get(ChatExternalIdAtom);

/** Signing out throws these messages away. */
export const hasWaitingMessages = () => waitingRoom.read(getOwner()).some(({ written }) => written);

/** By the time that the chat's session has ended, which still keeps what it sends, nothing tells whose it was. */
let leaving = NO_CHAT_IDENTITY;
registerReset('forms', () => {
  leaving = getOwner();
});
registerReset('storage', (reason) => {
  if (reason === 'expiry') return;
  // What was taken back has to be deleted all the same.
  waitingRoom.write(
    leaving,
    waitingRoom.read(leaving).filter(({ written }) => !written),
  );
});
