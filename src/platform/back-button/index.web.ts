import { testBridge } from '#/platform/test-bridge';
import type { BackButton, BackHandler } from './types';

export type { BackHandler };

let handlers: BackHandler[] = [];

// An open dialog listens to the key on the document and stops it there.
globalThis.addEventListener?.('keyup', (event) => {
  if ((event as KeyboardEvent).key !== 'Escape') return;
  handlers.toReversed().some((handler) => handler());
});
testBridge.expose('pressBack', () =>
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true })),
);

/** In the browser Escape is the phone's back button. */
export const backButton: BackButton = {
  subscribe(handler) {
    const entry = () => handler();
    handlers = [...handlers, entry];
    return () => {
      handlers = handlers.filter((other) => other !== entry);
    };
  },
};
