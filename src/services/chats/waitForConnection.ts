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
export async function waitForConnection() {
  if (GetStreamClient.chat.userId || (await GetStreamClient.nextConnection(WAIT_MS))) return;
  throw new ConnectionTimeoutError();
}
