import { SecureStorage } from '#/api/oblune/session/SecureStorage';
import { LoggerService } from '#/core/logger/LoggerService';
import { registerReset } from '#/core/resets/sessionResets';
import type { ChatOptions } from '#/platform/chat/createSession';
import type { WaitingMessage } from '#/platform/chat/types';

const KEY = 'waiting-chat-messages';

interface Stored {
  userId: string;
  messages: readonly WaitingMessage[];
}

/** Holds private messages, so it uses the secure store. */
export const waitingRoom: ChatOptions['waitingRoom'] = {
  read(userId) {
    const stored = SecureStorage.getObject<Stored>(KEY);
    if (stored?.userId === userId) return stored.messages;
    if (stored) waitingRoom.write(userId, []);
    return [];
  },
  write(userId, messages) {
    try {
      SecureStorage.setItem(KEY, { userId, messages } satisfies Stored);
    } catch (error) {
      // The message goes out all the same, unless the app is closed first.
      LoggerService.warn('[Chat] A waiting message could not be kept', { error });
    }
  },
};

/** Signing out throws these messages away. */
export const hasWaitingMessages = () => !!SecureStorage.getObject<Stored>(KEY)?.messages.length;

// Whoever signs in again after their session has expired finds them.
registerReset('storage', (reason) => reason !== 'expiry' && SecureStorage.deleteItem(KEY));
