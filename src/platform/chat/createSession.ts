import { Mutex } from 'async-mutex';

import { createListeners } from '#/platform/observable';
import { askUntilAnswered } from '#/utils/askUntilAnswered';
import { inTime } from '#/utils/inTime';
import { PASSING_STATUSES } from '#/utils/passingStatuses';
import { Channel } from './Channel';
import { cleanMessage } from './clean';
import { openLine, reconnectPause } from './openLine';
import type { ChannelRecord, ServiceEvent } from './protocol';
import type { ChatEvent, ChatFile, ChatUser, SendGate, SupplyToken, WaitingMessage } from './types';
import { waitingPictures } from './waitingPictures';

export interface ChatOptions {
  /** Where the service answers, without a trailing slash. */
  url: string;
  /** How long an answer may take. Pictures get more time on their way. */
  timeoutMs: number;
  beforeSendMessage: SendGate;
  /** Nobody looks at the app. Whoever changes the answer calls `retryNow`. */
  isAway?(): boolean;
  createId(): string;
  appendFile(form: FormData, field: string, file: ChatFile): Promise<void>;
  onAnswer?(answer: { url: string; method: string; status: number }): void;
  /** Where a user's messages outlive the app until the service has them. */
  waitingRoom: {
    read(userId: string): readonly WaitingMessage[];
    write(userId: string, messages: readonly WaitingMessage[]): void;
  };
}

/** A refusal: asking again would change nothing. Whatever else goes wrong has no `status`. */
export class ChatError extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
  ) {
    super(`The chat service refused: ${code}`);
  }
}

const REMEMBERED_EVENTS = 200;
/** The one that was used so far, one that has waited as long, and a new one. */
const MOST_TOKENS = 3;
const UPLOAD_FACTOR = 6;

interface Listeners {
  emit(event: ChatEvent): void;
  onOpened(): void;
  /** The service doesn't let the user in, or they left before it did. */
  onRefused(error: Error): void;
}

/**
 * Everything that belongs to one user's time on the service. Nothing of it continues once the session has
 * ended.
 */
export type Session = ReturnType<typeof createSession>;

export function createSession(
  { url, timeoutMs, onAnswer, waitingRoom, ...device }: ChatOptions,
  user: Pick<ChatUser, 'id' | 'name' | 'image'>,
  supplyToken: SupplyToken,
  { emit, onOpened, onRefused }: Listeners,
) {
  const ending = new AbortController();
  const channels = new Map<string, Channel>();
  let token: string | null = null;
  let refused: string | null = null;
  let supplying: Promise<string> | null = null;
  let lastHeard: number | undefined;
  /** Channels are read before the first connection stands, which then continues from the earliest of them. */
  let readSince: number | undefined;
  let reading: Promise<unknown> = Promise.resolve();
  let recent: ServiceEvent[] = [];
  let isHealthy = false;
  const sleepers = createListeners<true>();
  let refusals = 0;

  const hasLeft = new Error('This user has left the chat service');
  const checkOpen = () => {
    if (ending.signal.aborted) throw hasLeft;
  };

  async function getToken(): Promise<string> {
    supplying ??= token === null ? supplyToken(refused) : Promise.resolve(token);
    try {
      return (token = await supplying);
    } finally {
      supplying = null;
    }
  }
  /** Several requests may get the same refusal; only the first asks for another token. */
  const dropToken = (used: string) => {
    if (token !== used) return;
    refused = used;
    token = null;
  };

  async function call<Answer>(
    method: string,
    path: string,
    body?: object,
    { patienceMs = timeoutMs, leaving = ending.signal } = {},
  ): Promise<Answer> {
    for (let tries = 1; ; tries++) {
      checkOpen();
      const used = await getToken();
      checkOpen();
      const isForm = body instanceof FormData;
      const request = async (signal: AbortSignal) => {
        const response = await fetch(url + path, {
          method,
          headers: {
            Authorization: `Bearer ${used}`,
            ...(body && !isForm && { 'Content-Type': 'application/json' }),
          },
          body: isForm ? body : body && JSON.stringify(body),
          signal,
        });
        onAnswer?.({ url: url + path, method, status: response.status });
        // A gateway may refuse in the service's place, with a page of its own.
        const content = await response.json().catch((error) => {
          if (response.ok) throw error;
        });
        return { answer: response, said: content };
      };
      const { answer, said } = await inTime(patienceMs, request, leaving);
      const { status, ok } = answer;
      if (status === 401 && tries < MOST_TOKENS) {
        dropToken(used);
        continue;
      }
      checkOpen();
      if (ok) return said;
      const code = typeof said?.error === 'string' ? said.error : '';
      // The service names what it doesn't have: this is a gateway that doesn't find the service.
      const isAstray = status === 404 && !code;
      const isRefusal = status < 500 ? !isAstray && !PASSING_STATUSES.includes(status) : code;
      if (isRefusal) throw new ChatError(status, code);
      throw new Error(`The chat service can’t answer now: ${status}`);
    }
  }

  function read<Answer extends ChannelRecord | ChannelRecord[]>(path: string, query: object) {
    const answer = call<Answer>('POST', path, query).then((said) => {
      for (const record of [said].flat())
        readSince = Math.min(record?.seq ?? Infinity, readSince ?? Infinity);
      return said;
    });
    reading = Promise.allSettled([reading, answer]).then(() => undefined);
    return answer;
  }

  const isWorthwhile = (error: unknown) => !(error instanceof ChatError || ending.signal.aborted);
  const pause = (triedBefore: number) => sleepers.next(reconnectPause(triedBefore));

  /** Null once nobody wants an answer any more. */
  const callUntilAnswered = <Answer>(isWanted: () => boolean, ...request: Parameters<typeof call>) =>
    askUntilAnswered(async () => (isWanted() ? call<Answer>(...request) : null), isWorthwhile, pause);

  /** Android sends five requests at a time to a service: the pictures of several messages would hold up all chats. */
  const uploads = new Mutex();

  /** Null once nobody wants the picture to be sent any more. */
  function upload(form: FormData, isWanted: () => boolean) {
    let patienceMs = timeoutMs * UPLOAD_FACTOR;
    const send = async () => {
      if (!isWanted()) return null;
      const startedAt = Date.now();
      const leaving = new AbortController();
      const stopWatching = sleepers.add(() => {
        if (ending.signal.aborted || !isWanted()) leaving.abort();
      });
      try {
        const options = { patienceMs, leaving: leaving.signal };
        return await call<{ file: string }>('POST', '/images', form, options);
      } catch (error) {
        // On a slow line, it would begin anew for ever.
        if (Date.now() - startedAt >= patienceMs) patienceMs *= 2;
        throw error;
      } finally {
        stopWatching();
      }
    };
    return askUntilAnswered(() => uploads.runExclusive(send), isWorthwhile, pause);
  }

  function receive(received: ServiceEvent) {
    const event = received.message ? { ...received, message: cleanMessage(received.message) } : received;
    if (event.seq) {
      lastHeard = event.seq;
      recent = [...recent, event].slice(-REMEMBERED_EVENTS);
    }
    if (!event.cid) return emit(event);
    const channel = findChannel(event.cid);
    channel.receive(event);
    const isUnknown = event.type === 'message.new' && !channel.initialized;
    emit({
      ...event,
      type: isUnknown ? 'notification.message_new' : event.type,
      channel_id: channel.id,
      channel_type: channel.type,
      channel_custom: event.channel_custom ?? channel.data,
    });
  }

  function setHealthy(next: boolean) {
    // Each new connection is told of, also after a rest: what has failed meanwhile is then asked for again.
    if (!next && !isHealthy) return;
    isHealthy = next;
    emit({ type: 'connection.changed', online: next });
  }

  const line = openLine({
    url: `${url.replace(/^http/, 'ws')}/socket`,
    user,
    async getToken() {
      // What is still on its way may be older than this connection.
      if (lastHeard === undefined) await reading;
      return getToken();
    },
    onTokenRefused(used) {
      dropToken(used);
      if (lastHeard === undefined && ++refusals > 1) onRefused(new ChatError(401, 'TOKEN_REFUSED'));
    },
    getLastHeard: () => lastHeard ?? readSince,
    isAway: device.isAway,
    onWelcome({ seq, events, has_gap }) {
      const isReturn = lastHeard !== undefined || has_gap;
      onOpened();
      setHealthy(true);
      events.forEach(receive);
      lastHeard = seq;
      if (has_gap) channels.forEach((channel) => channel.missedTooMuch());
      if (isReturn) emit({ type: 'connection.recovered', has_gap });
      sleepers.tell(true);
    },
    onEvent: receive,
    onLost: () => setHealthy(false),
  });

  function findChannel(cid: string): Channel {
    const known = channels.get(cid);
    if (known) return known;
    const channel = new Channel(session, cid);
    channels.set(cid, channel);
    return channel;
  }

  /** Messages that still wait when the user leaves are resumed in their next session. */
  function changeWaiting(change: (waiting: readonly WaitingMessage[]) => readonly WaitingMessage[]) {
    // Another page of a browser may have left some there, too.
    if (!ending.signal.aborted) waitingRoom.write(user.id, change(waitingRoom.read(user.id)));
  }

  const session = {
    userId: user.id,
    ...device,
    call,
    read,
    callUntilAnswered,
    upload,
    say: line.say,
    findChannel,
    isHealthy: () => isHealthy,
    /** Cuts the pause short once the network or the app is back. */
    retryNow() {
      line.retryNow();
      if (!device.isAway?.()) sleepers.tell(true);
    },
    /** The events of a channel that came after this point of the log. */
    eventsSince: (cid: string, seq: number) =>
      recent.filter((event) => event.cid === cid && event.seq! > seq),
    /** Each keeps its place, in which it is sent after a restart. */
    keepWaiting: (entry: WaitingMessage) =>
      changeWaiting((waiting) =>
        waiting.some(({ id }) => id === entry.id)
          ? waiting.map((one) => (one.id === entry.id ? entry : one))
          : [...waiting, entry],
      ),
    stopWaiting: (messageId: string) =>
      changeWaiting((waiting) => waiting.filter(({ id }) => id !== messageId)),
    end() {
      ending.abort();
      onRefused(hasLeft);
      line.close();
      sleepers.tell(true);
      channels.forEach((channel) => channel.end());
    },
  };
  const waiting = waitingRoom.read(user.id);
  if (waiting.length === 0) void waitingPictures.clear(user.id);
  // The outcome shows in the list of messages.
  waiting.forEach((entry) =>
    findChannel(entry.cid)
      .resume(entry)
      .catch(() => undefined),
  );
  return session;
}
