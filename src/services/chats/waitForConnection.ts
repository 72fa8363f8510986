import { GetStreamClient } from './GetStreamClient';

const WAIT_MS = 10_000;

export class ConnectionTimeoutError extends Error {
  override name = 'ConnectionTimeoutError';

  constructor() {
    super(`Stream client connection timeout after ${WAIT_MS}ms`);
  }
}

/**
 * Until the client knows whom it speaks for; from then on it can be asked. Links and lists come earlier than that
 * after a start.
 */
export function waitForConnection(): Promise<void> {
  if (GetStreamClient.chat.userId) return Promise.resolve();
  return new Promise((resolve, reject) => {
    const stop = GetStreamClient.onConnect(() => {
      clearTimeout(timer);
      stop();
      resolve();
    });
    const timer = setTimeout(() => {
      stop();
      reject(new ConnectionTimeoutError());
    }, WAIT_MS);
  });
}
