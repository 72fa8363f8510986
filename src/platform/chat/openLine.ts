import { growingPause } from '#/utils/growingPause';
import type { ServiceEvent, Welcome } from './protocol';
import type { ChatUser } from './types';

const LONGEST_PAUSE_MS = 30_000;
const PING_MS = 15_000;
const ANSWER_MS = 10_000;
const QUICK_ANSWER_MS = 3000;

/** Somebody is waiting in front of it. */
export const reconnectPause = (triedBefore: number) => Math.min(growingPause(triedBefore), LONGEST_PAUSE_MS);

interface LineOptions {
  url: string;
  user: Pick<ChatUser, 'name' | 'image'>;
  getToken(): Promise<string>;
  onTokenRefused(token: string): void;
  onWelcome(welcome: Welcome): void;
  onEvent(event: ServiceEvent): void;
  onLost(): void;
  /** The last event that was received; nothing at first. */
  getLastHeard(): number | undefined;
  /** Nobody looks at the app. */
  isAway?(): boolean;
}

/** The socket of one user: it opens again by itself, with growing pauses, and says where it left off. */
export function openLine(options: LineOptions) {
  let socket: WebSocket | null = null;
  /** By which it has said who it is; the service ignores clients that haven't. */
  let shownToken: string | null = null;
  let heardAt = 0;
  let failures = 0;
  let nextTry: ReturnType<typeof setTimeout> | undefined;

  const say = (words: object) => {
    if (socket?.readyState === WebSocket.OPEN) socket.send(JSON.stringify(words));
  };

  function open() {
    clearTimeout(nextTry);
    const own = new WebSocket(options.url);
    socket = own;
    shownToken = null;
    own.addEventListener('open', () => {
      if (socket === own) void introduce();
      // Android doesn't close what is only about to open.
      else own.close();
    });
    own.addEventListener('message', ({ data }) => socket === own && hear(JSON.parse(data)));
    own.addEventListener('close', () => socket === own && lose());
  }

  /** Also for a socket that is as good as gone: it may take minutes until a dead one reports its end. */
  function lose() {
    socket?.close();
    socket = null;
    options.onLost();
    // Randomised, so that not everybody reconnects at once after an outage.
    nextTry = setTimeout(open, reconnectPause(failures++) * (0.5 + Math.random() / 2));
  }

  /** Behind music, even if paused, Android lets the app run on: the service's pings would keep the phone awake all night. */
  function rest() {
    clearTimeout(nextTry);
    socket?.close();
    socket = null;
  }

  async function introduce() {
    const own = socket;
    try {
      const token = await options.getToken();
      if (socket !== own) return;
      say({ type: 'hello', token, since: options.getLastHeard(), user: options.user });
      shownToken = token;
    } catch {
      if (socket === own) lose();
    }
  }

  function hear(event: Welcome | ServiceEvent) {
    heardAt = Date.now();
    if (event.type === 'ready') {
      failures = 0;
      options.onWelcome(event as Welcome);
    } else if (event.type === 'refused') {
      // Further refusals of the same token may be on their way.
      if (shownToken === null) return;
      options.onTokenRefused(shownToken);
      shownToken = null;
      if (socket) void introduce();
    } else if (event.type !== 'pong') options.onEvent(event as ServiceEvent);
  }

  /** A dead socket doesn't know that it is. */
  function check(patience: number) {
    const own = socket;
    const askedAt = Date.now();
    if (shownToken !== null) say({ type: 'ping' });
    setTimeout(() => own && socket === own && heardAt < askedAt && lose(), patience);
  }
  const watch = setInterval(() => check(ANSWER_MS), PING_MS);

  open();
  return {
    // The service refuses whoever hasn't introduced themselves.
    say: (words: object) => shownToken !== null && say(words),
    /**
     * Something has changed, so this doesn't wait for the end of a pause, or for the next check of the
     * socket.
     */
    retryNow() {
      failures = 0;
      if (options.isAway?.()) rest();
      else if (!socket) open();
      else if (shownToken !== null) check(QUICK_ANSWER_MS);
    },
    close() {
      clearInterval(watch);
      rest();
    },
  };
}
