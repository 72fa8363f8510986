import { AppAtomStore } from '#/core/storage/AppAtomStore';
import type { SendGate } from '#/platform/chat/types';
import { IsVerifiedProfileAtom } from '#/states/Verification/verificationAtoms';
import { checkBlockedWordsBeforeSend } from './blockedWords';

/** Lets verified profiles write. The message of anybody else goes out once `verify` has succeeded. */
export const createSendGate =
  (verify: (onSuccess: () => void) => void): SendGate =>
  (_channel, message, send) => {
    if (AppAtomStore.get(IsVerifiedProfileAtom)) return checkBlockedWordsBeforeSend(message);
    const sendHeldMessage = async () => {
      if (await checkBlockedWordsBeforeSend(message)) await send();
    };
    // The outcome shows in the list of messages.
    verify(() => void sendHeldMessage().catch(() => undefined));
    return false;
  };
