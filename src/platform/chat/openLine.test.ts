import { openLine } from './openLine';

/** As Android's: what is closed before it has opened opens all the same. */
class Socket extends EventTarget {
  static readonly OPEN = 1;
  static last: Socket;
  readyState = 0;
  constructor() {
    super();
    Socket.last = this;
  }
  arrive() {
    this.readyState = Socket.OPEN;
    this.dispatchEvent(new Event('open'));
  }
  close() {
    if (this.readyState === Socket.OPEN) this.readyState = 3;
  }
}

test('a connection that was given up before it opened doesn’t stay open', () => {
  globalThis.WebSocket = Socket as unknown as typeof WebSocket;
  const ignore = () => {};
  const line = openLine({
    url: 'ws://chat.test',
    user: { name: 'Ravi' },
    getToken: async () => 'token',
    onTokenRefused: ignore,
    onWelcome: ignore,
    onEvent: ignore,
    onLost: ignore,
    getLastHeard: ignore as () => undefined,
  });
  line.close();
  Socket.last.arrive();
  expect(Socket.last.readyState).not.toBe(Socket.OPEN);
});
