import type { AuthorisationResult, WebAuthentication } from './types';

export type { AuthorisationResult };

const CHECK_MS = 100;

/** A window shows its address only while it is at home, which is when the service has sent it back. */
function readAddress(popup: Window): string | null {
  try {
    return popup.location.href;
  } catch {
    return null;
  }
}

function waitForReturn(popup: Window, returnAddress: string): Promise<AuthorisationResult> {
  return new Promise((resolve) => {
    const check = () => {
      const address = readAddress(popup);
      const isBack = address?.startsWith(returnAddress) ?? false;
      if (!isBack && !popup.closed) return;
      clearInterval(timer);
      globalThis.removeEventListener('pointerdown', check, true);
      popup.close();
      resolve(isBack && address ? { type: 'success', url: address } : { type: 'cancel' });
    };
    const timer = setInterval(check, CHECK_MS);
    // Whoever presses something here again finds the window's end noticed.
    globalThis.addEventListener('pointerdown', check, true);
  });
}

export const webAuthentication: WebAuthentication = {
  returnAddress: (path) => `${globalThis.location.origin}/return/${path}`,
  async authorise({ url, returnAddress }) {
    const popup = globalThis.open(url, 'authorisation', 'popup,width=420,height=720');
    if (!popup) return { type: 'failure', error: new Error('The browser blocked the sign-in window') };
    return waitForReturn(popup, returnAddress);
  },
};
