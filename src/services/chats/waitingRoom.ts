import { SecureStorage } from '#/api/oblune/session/SecureStorage';
import { registerReset } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import type { ChatOptions } from '#/platform/chat/createSession';
import type { WaitingMessage } from '#/platform/chat/types';
import { waitingPictures } from '#/platform/chat/waitingPictures';
import { createListeners } from '#/platform/observable';
import { ChatExternalIdAtom, NO_CHAT_IDENTITY } from '#/states/Chat/chatAtoms';

const changes = createListeners<void>();

const keyOf = (userId: string) => `waiting-chat-messages-${userId}`;

/** Holds private messages, so it uses the secure store, and each person's stay theirs when somebody else signs in. */
export const waitingRoom: ChatOptions['waitingRoom'] = {
  read: (userId) => SecureStorage.getList<WaitingMessage>(keyOf(userId)),
  write(userId, messages) {
    SecureStorage.keepObject(keyOf(userId), messages);
    changes.tell();
  },
};

const getOwner = () => AppAtomStore.get(ChatExternalIdAtom);

/** Waits a while for messages on their way. Resolves to whether signing out would throw none away. */
export async function areMessagesSent(patienceMs: number) {
  const getOwn = () => waitingRoom.read(getOwner()).flatMap(({ written }) => written ?? []);
  const isSending = () => getOwn().some(({ message }) => message.status === 'sending');
  const end = Date.now() + patienceMs;
  while (isSending() && Date.now() < end) await changes.next(end - Date.now());
  return getOwn().length === 0;
}

/** By the time that the chat's session has ended, which still keeps what it sends, nothing tells whose it was. */
let leaving = NO_CHAT_IDENTITY;
registerReset('forms', () => {
  leaving = getOwner();
});
registerReset('storage', (reason) => {
  if (reason === 'expiry') return;
  // What was taken back has to be deleted all the same, as long as there is somebody to do it.
  const takenBack = waitingRoom.read(leaving).filter(({ written }) => !written);
  waitingRoom.write(leaving, reason === 'sign-out' ? takenBack : []);
  return waitingPictures.clear(leaving);
});
