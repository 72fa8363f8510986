import { GetStreamClient } from './GetStreamClient';

const WAIT_MS = 10_000;

export class ConnectionTimeoutError extends Error {
  override name = 'ConnectionTimeoutError';

  constructor() {
    super(`Stream client connection timeout after ${WAIT_MS}ms`);
  }
}

/**
 * Resolves once the client knows its user and can take requests. After a start, links and lists need it
 * earlier than that.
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
