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
  hear(event: object) {
    this.dispatchEvent(Object.assign(new Event('message'), { data: JSON.stringify(event) }));
  }
  readonly said: string[] = [];
  send(words: string) {
    this.said.push(JSON.parse(words).type);
  }
  close() {
    if (this.readyState === Socket.OPEN) this.readyState = 3;
  }
}

const open = (onLost = () => {}, isAway = () => false) => {
  globalThis.WebSocket = Socket as unknown as typeof WebSocket;
  const ignore = () => {};
  return openLine({
    url: 'ws://chat.test',
    user: { name: 'Ravi' },
    getToken: async () => 'token',
    onTokenRefused: ignore,
    onWelcome: ignore,
    onEvent: ignore,
    onLost,
    isAway,
    getLastHeard: ignore as () => undefined,
  });
};

test('a connection that was given up before it opened doesn’t stay open', () => {
  const line = open();
  line.close();
  Socket.last.arrive();
  expect(Socket.last.readyState).not.toBe(Socket.OPEN);
});

test('nothing is said before the service knows who says it', async () => {
  const line = open();
  Socket.last.arrive();
  line.say({ type: 'typing' });
  await new Promise((resolve) => setTimeout(resolve));
  line.say({ type: 'typing' });
  expect(Socket.last.said).toEqual(['hello', 'typing']);
  line.close();
});

test('whoever comes back soon knows that the connection is dead, though the usual check is due as well', async () => {
  jest.useFakeTimers();
  const onLost = jest.fn();
  const line = open(onLost);
  Socket.last.arrive();
  await jest.advanceTimersByTimeAsync(14_990);
  Socket.last.hear({ type: 'pong' });
  await jest.advanceTimersByTimeAsync(1);
  line.retryNow();
  await jest.advanceTimersByTimeAsync(3500);
  expect(onLost).toHaveBeenCalledTimes(1);
  line.close();
  jest.useRealTimers();
});

test('there is no connection while nobody looks at the app, and one at once afterwards', () => {
  let isAway = false;
  const line = open(undefined, () => isAway);
  Socket.last.arrive();
  const first = Socket.last;
  isAway = true;
  line.retryNow();
  expect(first.readyState).not.toBe(Socket.OPEN);
  line.retryNow();
  expect(Socket.last).toBe(first);
  isAway = false;
  line.retryNow();
  expect(Socket.last).not.toBe(first);
  line.close();
});
