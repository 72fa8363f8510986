import type { AuthorisationResult, WebAuthentication } from './types';

export type { AuthorisationResult };

const CHECK_MS = 100;

/** A window's address can only be read on our own origin, which is when the service has sent it back. */
function readAddress(popup: Window): string | null {
  try {
    return popup.location.href;
  } catch {
    return null;
  }
}

/** Ends the current wait: a new request takes over the window. */
let giveUp = () => {};

function waitForReturn(popup: Window, returnAddress: string): Promise<AuthorisationResult> {
  return new Promise((resolve) => {
    const finish = (result: AuthorisationResult) => {
      clearInterval(timer);
      globalThis.removeEventListener('pointerdown', check, true);
      resolve(result);
    };
    const check = () => {
      const address = readAddress(popup);
      if (address?.startsWith(returnAddress)) {
        popup.close();
        finish({ type: 'success', url: address });
      } else if (popup.closed) finish({ type: 'cancel' });
    };
    const timer = setInterval(check, CHECK_MS);
    // Notices a closed window as soon as somebody presses something here again.
    globalThis.addEventListener('pointerdown', check, true);
    giveUp = () => finish({ type: 'cancel' });
  });
}

export const webAuthentication: WebAuthentication = {
  returnAddress: (path) => `${globalThis.location.origin}/return/${path}`,
  async authorise({ url, returnAddress }) {
    giveUp();
    const popup = globalThis.open(url, 'authorisation', 'popup,width=420,height=720');
    if (!popup) return { type: 'failure', error: new Error('The browser blocked the sign-in window') };
    return waitForReturn(popup, returnAddress);
  },
};
