import { randomUUID } from 'expo-crypto';

import { appInfo } from '#/platform/app-info';
import { appState } from '#/platform/app-state';
import { away } from '#/platform/app-state/awayStandIn';
import { openStore } from '#/platform/key-value-store';
import { createListeners } from '#/platform/observable';
import { permissions } from '#/platform/permissions';
import { takeStartParameter } from '#/platform/startParameter';
import { testBridge } from '#/platform/test-bridge';
import { showNotification } from './showNotification';
import type { Push, PushMessage } from './types';

export type { PushMessage };

const foreground = createListeners<PushMessage>();
const opened = createListeners<PushMessage>();

let lastId = 0;

const complete = (message: Partial<PushMessage>): PushMessage => ({
  id: `message-${++lastId}`,
  ...message,
  data: message.data ?? {},
});

function readInitialMessage(): PushMessage | null {
  try {
    const message = JSON.parse(takeStartParameter('push') ?? 'null') as Partial<PushMessage> | null;
    return message && complete(message);
  } catch {
    return null;
  }
}

let initialMessage = readInitialMessage();

function open(message: PushMessage) {
  away.set(false);
  opened.tell(message);
}

/**
 * In the foreground the app gets the message; otherwise the system shows it, and a press on it opens the app.
 */
async function arrive(message: PushMessage) {
  if (appState.current() === 'active') return foreground.tell(message);
  const { status } = await permissions.status('notifications');
  if (status === 'granted') showNotification(message, () => open(message));
}

testBridge.expose('pushArrives', (message: Partial<PushMessage>) => arrive(complete(message)));

const store = openStore('Push');
let stream: EventSource | null = null;

/** The local backend plays the push service. */
function listenToBackend(token: string) {
  if (stream || !appInfo.extra.isDEV) return;
  const address = new URL('/services/push', appInfo.extra.obluneApiUrl);
  address.searchParams.set('token', token);
  stream = new EventSource(address);
  stream.addEventListener('message', ({ data }) => arrive(complete(JSON.parse(data) as PushMessage)));
}

export const push: Push = {
  async deviceToken() {
    const token = store.getString('token') ?? `browser-${randomUUID()}`;
    store.set('token', token);
    listenToBackend(token);
    return token;
  },
  /** Here only the app itself changes it. */
  onTokenRefresh: () => () => {},
  async giveUpToken() {
    store.delete('token');
    stream?.close();
    stream = null;
  },
  onForegroundMessage: foreground.add,
  async takeInitialMessage() {
    const message = initialMessage;
    initialMessage = null;
    return message;
  },
  onOpened: opened.add,
  setBadge: async () => {},
};
