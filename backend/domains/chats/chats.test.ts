import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { WebSocket } from 'ws';

import { createChatClient } from '../../../src/platform/chat/createChatClient';
import { createChannelList, type ChannelListQuery } from '../../../src/platform/chat/createChannelList';
import type { ChatOptions } from '../../../src/platform/chat/createSession';
import type { ChatChannel, ChatClient, ChatMessage } from '../../../src/platform/chat/types';
import {
  ARTIST_AND_COMMUNITY_CHAT_CHANNELS_FILTERS,
  CHANNEL_LIST_SORT,
  getChannelListOptions,
  PINNED_FIRST_THEN_LAST_MSG,
  placeChatrooms,
  placeFoundChatrooms,
  placeMessages,
  placeRequests,
  placeStripRooms,
  PRIVATE_CHAT_CHANNELS_FILTERS,
  PRIVATE_CHAT_CHANNELS_REQUESTS_FILTERS,
} from '../../../src/services/chats/channelQueries';
import { startBackend, type Backend } from '../../server';
import { endFriendship, friendships } from '../friends/state';
import { addMember, addMessage, deleteMessage, removeMember } from './changes';
import { channelById, chats, type Channel } from './state';

// A picture holds up what follows it for half a second instead of ten.
jest.mock('../../../src/utils/answerWithin', () => {
  const { answerWithin } = jest.requireActual('../../../src/utils/answerWithin');
  return { answerWithin: (patienceMs: number, answer: unknown) => answerWithin(patienceMs / 20, answer) };
});

const RAVI = 'profile-1001';
const INES = 'profile-1002';
const PRIVATE = 'private-channel-1001-1002';
const PALMS_ALBUM = 3001;

let backend: Backend;
let clients: ChatClient[] = [];
const opened: WebSocket[] = [];

const nodeFetch = globalThis.fetch;
beforeAll(async () => {
  globalThis.WebSocket = class extends WebSocket {
    constructor(url: string) {
      super(url);
      // A browser tells of it by closing alone.
      this.on('error', () => {});
      opened.push(this);
    }
  } as never;
  backend = await startBackend({ port: 0 });
});
beforeEach(() => {
  backend.reset();
  chats(backend.world()).isAnswering = false;
  kept.clear();
});
afterEach(async () => {
  globalThis.fetch = nodeFetch;
  await Promise.all(clients.map((client) => client.disconnect()));
  clients = [];
});
afterAll(() => backend.close());

const post = async (path: string, body: object = {}, token?: string) =>
  (
    await nodeFetch(backend.origin + path, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
      body: JSON.stringify(body),
    })
  ).json();

const claimsOf = (token: string) => JSON.parse(Buffer.from(token.split('.')[1]!, 'base64url').toString());

const signIn = async (name: string): Promise<string> =>
  (await post('/api/auth/login', { email: `${name}@oblune.test`, password: 'oblune-demo' })).accessToken;

const supplyToken = async (name: string): Promise<string> => claimsOf(await signIn(name)).getStreamChatAuth;

const kept = new Map<string, string>();
const waitingRoom: ChatOptions['waitingRoom'] = {
  read: (userId) => JSON.parse(kept.get(userId) ?? '[]'),
  write: (userId, messages) => void kept.set(userId, JSON.stringify(messages)),
};

async function connect(
  id: string,
  {
    beforeSendMessage = () => true,
    timeoutMs = 1000,
    isAway,
  }: Partial<Pick<ChatOptions, 'beforeSendMessage' | 'timeoutMs' | 'isAway'>> = {},
) {
  const client = createChatClient({
    url: `${backend.origin}/chat`,
    timeoutMs,
    beforeSendMessage,
    isAway,
    createId: randomUUID,
    waitingRoom,
    appendFile: async (form, field, { name }) =>
      form.append(field, new Blob(['x'], { type: 'image/png' }), name),
  });
  clients.push(client);
  const supply = jest.fn(() => supplyToken(id === RAVI ? 'ravi' : 'ines'));
  await client.connect({ id }, supply);
  return { client, supply };
}

async function open(client: ChatClient, id = PRIVATE, type = 'messaging') {
  const channel = client.getChannelById(type, id);
  await channel.watch();
  return channel;
}

async function until(condition: () => unknown, seconds = 3) {
  for (let tries = 0; !condition(); tries++) {
    if (tries > seconds * 100) throw new Error(`Never came: ${condition}`);
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
}

const connectBoth = async () => [(await connect(RAVI)).client, (await connect(INES)).client] as const;

const addText = (channel: Channel, text = 'Hi', userId = INES) =>
  addMessage(backend.world(), channel, { id: randomUUID(), text, userId });

const change = async (name: string, query: string) =>
  (await post('/api/graphql', { query: `mutation { ${query} }` }, await signIn(name))).data;

async function openList(client: ChatClient, query: ChannelListQuery) {
  const list = createChannelList(client, query);
  list.subscribe(() => {});
  await until(() => !list.current().isLoading);
  return list;
}

const textsOf = ({ state }: ChatChannel) => state.messages.map(({ text }) => text);

test('two people talk: text, reaction, typing, reading, deletion', async () => {
  const [ravis, ines] = await connectBoth();
  const [own, other] = [await open(ravis), await open(ines)];

  own.setTyping(true);
  await until(() => other.state.typing[0]?.id === RAVI);
  await own.sendMessage({ text: 'Friday?', mentioned_user_ids: [INES], oblune_data: { streak_count: 2 } });
  await until(() => other.countUnread() === 1);
  const message = other.state.messages.at(-1)!;
  expect(message).toMatchObject({
    text: 'Friday?',
    oblune_data: { streak_count: 2 },
    mentioned_users: [{ id: INES }],
  });
  expect(other.state.typing).toEqual([]);

  const untouched = own.state.messages[0];
  await other.react(message.id, 'fire', true);
  await other.markRead();
  await until(() => own.state.messages.at(-1)!.reaction_groups.fire?.count === 1 && own.state.reads[INES]);
  expect(other.countUnread()).toBe(0);
  expect(own.state.messages.at(-1)!.own_reactions).toEqual([]);
  expect(own.state.messages[0]).toBe(untouched);

  await other.sendMessage({ text: 'Yes!', quoted_message_id: message.id });
  await until(() => own.state.messages.at(-1)!.quoted_message?.text === 'Friday?');
  await other.deleteMessage(own.state.messages.at(-1)!.id);
  await own.deleteMessage(message.id);
  await until(() => other.state.messages.at(-2)!.deleted_at);
  expect(other.state.messages.at(-2)!.text).toBe('');
  await expect(
    other.deleteMessage(own.state.messages.find(({ user }) => user?.id === RAVI)!.id),
  ).rejects.toMatchObject({ status: 403 });
});

test('messages written offline arrive once and in order, even when an answer was lost', async () => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  let failures = 0;
  globalThis.fetch = async (...request) => {
    const isLost = request[1]?.method === 'PUT' && ++failures <= 3;
    // The first try never leaves, the second one's answer never comes.
    // The third one hangs.
    if (isLost && failures === 3)
      await new Promise((resolve) => request[1]!.signal!.addEventListener('abort', resolve));
    if (!isLost || failures === 2) await nodeFetch(...request).then((answer) => isLost || answer);
    if (isLost) throw new TypeError('Network request failed');
    return nodeFetch(...request);
  };
  const sent = Promise.all(['one', 'two'].map((text) => channel.sendMessage({ text })));
  expect(channel.state.messages.at(-1)).toMatchObject({ text: 'two', status: 'sending' });
  await sent;

  const { client: others } = await connect(INES);
  expect(textsOf(await open(others)).slice(-3)).toEqual([expect.not.stringMatching('one'), 'one', 'two']);
  expect(channel.state.messages.filter(({ status }) => status !== 'received')).toEqual([]);
}, 15_000);

const isMessage = (request: Parameters<typeof fetch>) => request[1]?.method === 'PUT';

test('a message that has arrived counts as sent, also if its answers are lost', async () => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  globalThis.fetch = async (...request) => {
    const answer = await nodeFetch(...request);
    if (isMessage(request)) throw new TypeError('Network request failed');
    return answer;
  };
  await channel.sendMessage({ text: 'Hey' });
  expect(channel.state.messages.at(-1)).toMatchObject({ text: 'Hey', status: 'received' });
});

test('after a long time offline, one more failure holds a message up for a moment only', async () => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  let tries = 0;
  globalThis.fetch = async (...request) => {
    if (!isMessage(request) || ++tries > 6) return nodeFetch(...request);
    throw new TypeError('Network request failed');
  };
  const sent = channel.sendMessage({ text: 'Finally' });
  for (let failed = 1; failed < 6; failed++) {
    await until(() => tries === failed);
    await new Promise((resolve) => setTimeout(resolve, 10));
    client.retryNow();
  }
  await sent;
  expect(tries).toBe(7);
});

test.each([
  [403, 'failed'],
  [404, 'received'],
  [413, 'failed'],
  [429, 'received'],
  [502, 'received'],
])('after a gateway’s page with %i a message is %s, and the next one goes out', async (status, outcome) => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  let tries = 0;
  globalThis.fetch = async (...request) =>
    isMessage(request) && tries++ === 0
      ? new Response('<h1>Not here</h1>', { status })
      : nodeFetch(...request);
  await Promise.allSettled(['one', 'two'].map((text) => channel.sendMessage({ text })));
  const last = channel.state.messages.slice(-2).map((message) => `${message.text} ${message.status}`);
  expect(last.toSorted()).toEqual([`one ${outcome}`, 'two received']);
});

test('a message that gets no answer holds up its own conversation only, until it is taken back', async () => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  const room = await open(client, 'community-channel-night-bus', 'community');
  globalThis.fetch = async (...request) => {
    if (!isMessage(request) || !String(request[1]!.body).includes('stuck')) return nodeFetch(...request);
    throw new TypeError('Network request failed');
  };
  const sent = ['stuck', 'behind it'].map((text) => channel.sendMessage({ text }));
  await room.sendMessage({ text: 'elsewhere' });
  expect(channel.state.messages.at(-1)).toMatchObject({ text: 'behind it', status: 'sending' });
  const heard = jest.fn();
  channel.on('message.deleted', heard);
  await channel.deleteMessage(channel.state.messages.at(-2)!.id);
  expect(heard).toHaveBeenCalledTimes(1);
  await Promise.all(sent);
  expect(channel.state.messages.at(-1)).toMatchObject({ text: 'behind it', status: 'received' });
});

test('a picture waits with its message, and is uploaded once', async () => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  const uploads: number[] = [];
  let isOnline = false;
  globalThis.fetch = async (...request) => {
    const isUpload = String(request[0]).endsWith('/images');
    if (!isOnline && (isUpload || isMessage(request))) throw new TypeError('Network request failed');
    const answer = await nodeFetch(...request);
    if (isUpload) uploads.push(answer.status);
    return answer;
  };
  const file = { uri: 'file:///picked.png', name: 'x.png', mimeType: 'image/png' };
  const picture = { type: 'image', image_url: file.uri, file };
  const lost = Promise.allSettled([channel.sendMessage({ attachments: [picture] })]);
  expect(channel.state.messages.at(-1)).toMatchObject({ status: 'sending', attachments: [picture] });
  await until(() => waitingRoom.read(RAVI).length === 1);
  await client.disconnect();
  await lost;

  const { client: next } = await connect(RAVI);
  const again = await open(next);
  expect(again.state.messages.at(-1)).toMatchObject({ status: 'sending', attachments: [picture] });
  isOnline = true;
  await post('/control/next', { operation: 'PUT /chat/channels/:cid/messages/:message', answer: 'fail' });
  next.retryNow();
  await until(() => again.state.messages.at(-1)!.status === 'failed');
  await again.retryMessage(again.state.messages.at(-1)!.id);
  const [sent] = again.state.messages.at(-1)!.attachments;
  expect(await (await nodeFetch(sent!.image_url!)).text()).toBe('x');
  expect(sent!.file).toBeUndefined();
  expect(uploads).toEqual([200]);
});

test('pictures go one by one, from all chats, and each once', async () => {
  const { client } = await connect(RAVI);
  const rooms = [await open(client), await open(client, 'community-channel-night-bus', 'community')];
  let going = 0;
  const together: number[] = [];
  globalThis.fetch = async (...request) => {
    if (!String(request[0]).endsWith('/images')) return nodeFetch(...request);
    together.push(++going);
    const answer = await nodeFetch(...request).finally(() => going--);
    return together.length === 3 ? new Response('<h1>Too large</h1>', { status: 413 }) : answer;
  };
  const attachments = ['one', 'two'].map((name) => {
    const file = { uri: `file:///${name}.png`, name: `${name}.png`, mimeType: 'image/png' };
    return { type: 'image', image_url: file.uri, file };
  });
  const sent = await Promise.allSettled(rooms.map((channel) => channel.sendMessage({ attachments })));
  const failed = rooms[sent.findIndex(({ status }) => status === 'rejected')]!;
  await failed.retryMessage(failed.state.messages.at(-1)!.id);
  expect(together).toEqual([1, 1, 1, 1, 1]);
});

test('a picture that is taken back on its way makes room for the next one', async () => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  let uploads = 0;
  globalThis.fetch = async (...request) => {
    if (String(request[0]).endsWith('/images') && ++uploads === 1) {
      await new Promise((resolve) => request[1]!.signal!.addEventListener('abort', resolve));
      throw new TypeError('Network request failed');
    }
    return nodeFetch(...request);
  };
  const file = { uri: 'file:///picked.png', name: 'x.png', mimeType: 'image/png' };
  const draft = { attachments: [{ type: 'image', image_url: file.uri, file }] };
  const wrong = channel.sendMessage(draft);
  await until(() => uploads === 1);
  await channel.deleteMessage(channel.state.messages.at(-1)!.id);
  const right = channel.sendMessage(draft);
  await until(() => uploads === 2);
  await Promise.all([wrong, right]);
  expect(channel.state.messages.at(-1)!.status).toBe('received');
});

test('what is written after many pictures waits no longer than after a single one', async () => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  globalThis.fetch = async (...request) => {
    if (!String(request[0]).endsWith('/images')) return nodeFetch(...request);
    await new Promise((resolve) => request[1]!.signal!.addEventListener('abort', resolve));
    throw new TypeError('Network request failed');
  };
  const file = { uri: 'file:///picked.png', name: 'x.png', mimeType: 'image/png' };
  const picture = { attachments: [{ type: 'image', image_url: file.uri, file }] };
  const drafts = [...Array.from({ length: 10 }, () => picture), { text: 'My view' }];
  const sent = Promise.allSettled(drafts.map((draft) => channel.sendMessage(draft)));
  const waiting = () => channel.state.messages.filter(({ status }) => status === 'sending');
  await until(() => waiting().length < drafts.length);
  expect(waiting().map(({ text }) => text)).not.toContain('My view');
  await client.disconnect();
  await sent;
});

test('a picture arrives on a slow line, where it takes longer than any request may', async () => {
  const { client } = await connect(RAVI, { timeoutMs: 150 });
  const channel = await open(client);
  globalThis.fetch = async (...request) => {
    if (!String(request[0]).endsWith('/images')) return nodeFetch(...request);
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return nodeFetch(...request);
  };
  const file = { uri: 'file:///picked.png', name: 'x.png', mimeType: 'image/png' };
  await channel.sendMessage({ attachments: [{ type: 'image', image_url: file.uri, file }] });
  expect(channel.state.messages.at(-1)!.status).toBe('received');
}, 15_000);

test.each([
  ['that takes a moment', 100, 0],
  ['also after a long time without a line', 0, 1500],
])('what is written after a picture comes after it, %s', async (_case, uploadMs, withoutLineMs) => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  const back = Date.now() + withoutLineMs;
  if (withoutLineMs > 0) await post('/control/chat-sockets/drop', { milliseconds: withoutLineMs });
  await until(() => withoutLineMs === 0 || !client.isHealthy);
  globalThis.fetch = async (...request) => {
    if (Date.now() < back) throw new TypeError('Network request failed');
    if (String(request[0]).endsWith('/images')) await new Promise((resolve) => setTimeout(resolve, uploadMs));
    return nodeFetch(...request);
  };
  const file = { uri: 'file:///picked.png', name: 'x.png', mimeType: 'image/png' };
  const picture = { type: 'image', image_url: file.uri, file };
  await Promise.all(
    [{ attachments: [picture] }, { text: 'My view' }].map((draft) => channel.sendMessage(draft)),
  );
  globalThis.fetch = nodeFetch;
  expect(textsOf(await open((await connect(INES)).client)).slice(-2)).toEqual(['', 'My view']);
});

test('a busy conversation lets go of old messages, unless somebody reads them, and leaves no gap', async () => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  const write = async (count: number) => {
    for (let at = 0; at < count; at++) addText(channelById(backend.world(), PRIVATE)!, `${at} of ${count}`);
    await until(() => textsOf(channel).at(-1) === `${count - 1} of ${count}`);
  };
  const stopReading = channel.keepMessages();
  await write(120);
  expect(channel.state.messages.length).toBeGreaterThan(120);
  const late = channel.loadOlderMessages();
  stopReading();
  await late;
  expect(channel.state).toMatchObject({ hasOlderMessages: true, messages: { length: 50 } });
  await write(51);
  expect(channel.state.messages.length).toBeLessThan(60);
  await channel.loadOlderMessages();
  const all = channelById(backend.world(), PRIVATE)!.messages.map(({ text }) => text);
  expect(textsOf(channel)).toEqual(all.slice(-channel.state.messages.length));
});

test('neither a newcomer in a room nor what was taken back is anything to read', async () => {
  const { client } = await connect(RAVI);
  const channel = await open(client, 'artist-channel-mirasol');
  const room = channelById(backend.world(), channel.id)!;
  const countOnService = async () =>
    (await client.getUnreadChannels()).find(({ channel_id }) => channel_id === room.id)?.unread;
  await channel.markRead();
  await until(() => channel.countUnread() === 0);
  const oblune_data = { type: 'MemberMessageFailed', creationTrigger: 'join', senderHandle: 'ines' };
  addMessage(backend.world(), room, { type: 'system', userId: INES, oblune_data });
  await until(() => channel.state.messages.at(-1)!.type === 'system');
  expect([channel.countUnread(), await countOnService()]).toEqual([0, undefined]);
  const message = addText(room);
  await until(() => channel.state.messages.at(-1)!.type === 'regular');
  expect([channel.countUnread(), await countOnService()]).toEqual([1, 1]);
  deleteMessage(backend.world(), room, message);
  await until(() => channel.state.messages.at(-1)!.deleted_at);
  expect([channel.countUnread(), await countOnService()]).toEqual([0, undefined]);
});

test('a message that waits for a connection survives a restart, and arrives once', async () => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  let tries = 0;
  globalThis.fetch = async (...request) => {
    if (!isMessage(request)) return nodeFetch(...request);
    // The service has got it, and can't say so.
    if (++tries === 1) await nodeFetch(...request);
    throw new TypeError('Network request failed');
  };
  const lost = Promise.allSettled(['one', 'two'].map((text) => channel.sendMessage({ text })));
  await until(() => tries > 0);
  await client.disconnect();
  await lost;

  const { client: strangers } = await connect(INES);
  const others = await open(strangers);
  const { client: next } = await connect(RAVI);
  const again = await open(next);
  const last = () => again.state.messages.slice(-2).map(({ text, status }) => `${text} ${status}`);
  expect(last()).toEqual(['one received', 'two sending']);
  globalThis.fetch = nodeFetch;
  await until(() => others.state.messages.at(-1)!.text === 'two');
  await until(() => last().join() === 'one received,two received');
  expect(textsOf(others).filter((text) => text === 'one')).toHaveLength(1);
  expect(waitingRoom.read(RAVI)).toEqual([]);
});

test('a message that had arrived before the app was closed leaves no gap before the answers to it', async () => {
  const room = channelById(backend.world(), PRIVATE)!;
  const { id } = addText(room, 'Friday?', RAVI);
  for (const text of ['Yes!', 'At eight?']) addText(room, text);
  const message = { id, text: 'Friday?', status: 'sending', created_at: '' } as ChatMessage;
  waitingRoom.write(RAVI, [{ cid: room.cid, id, written: { message, draft: { text: 'Friday?' } } }]);
  const isListed = () => clients.at(-1)!.getChannelById('messaging', PRIVATE).initialized;
  globalThis.fetch = async (...request) => {
    if (isMessage(request)) await until(isListed);
    return nodeFetch(...request);
  };
  const { client } = await connect(RAVI);
  await client.queryChannels({ id: PRIVATE }, [], { message_limit: 1 });
  await until(() => waitingRoom.read(RAVI).length === 0);
  expect(textsOf(await open(client)).slice(-3)).toEqual(['Friday?', 'Yes!', 'At eight?']);
});

test('a message that is taken back without a connection is deleted after a restart', async () => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  await channel.sendMessage({ text: 'not so' });
  const { id } = channel.state.messages.at(-1)!;
  globalThis.fetch = async () => {
    throw new TypeError('Network request failed');
  };
  const deletion = Promise.allSettled([channel.deleteMessage(id)]);
  expect(channel.state.messages.at(-1)).toMatchObject({ id, isLeaving: true });
  await client.disconnect();
  await deletion;

  globalThis.fetch = nodeFetch;
  const { client: next } = await connect(RAVI);
  await until(() => waitingRoom.read(RAVI).length === 0);
  expect((await open(next)).state.messages.at(-1)).toMatchObject({ id, deleted_at: expect.any(String) });
});

test('a message that failed keeps its place through a restart, and goes out once it is tried again', async () => {
  // The phone's clock is behind.
  backend.world().clock.advance(600_000);
  addText(channelById(backend.world(), PRIVATE)!, 'Before');
  const { client } = await connect(RAVI);
  const channel = await open(client);
  await post('/control/next', { operation: 'PUT /chat/channels/:cid/messages/:message', answer: 'fail' });
  await expect(channel.sendMessage({ text: 'Friday?' })).rejects.toMatchObject({ status: 500 });
  backend.world().clock.advance(1000);
  addText(channelById(backend.world(), PRIVATE)!, 'Later');
  await client.disconnect();

  const { client: next } = await connect(RAVI);
  const again = await open(next);
  const last = () => again.state.messages.slice(-2).map(({ text, status }) => `${text} ${status}`);
  expect(last()).toEqual(['Friday? failed', 'Later received']);
  await again.retryMessage(again.state.messages.at(-2)!.id);
  expect(last()).toEqual(['Later received', 'Friday? received']);
  expect(waitingRoom.read(RAVI)).toEqual([]);
});

test.each([
  ['its answer arrives', false, false],
  ['its answer gets lost', true, false],
  ['the app is closed', false, true],
])('a message can be taken back on its way, also when %s', async (_case, isLost, isClosed) => {
  const [ravis, ines] = await connectBoth();
  const [channel, other] = [await open(ravis), await open(ines)];
  const before = textsOf(other);
  const idOf = (wanted: string) => channel.state.messages.find(({ text }) => text === wanted)!.id;

  let goOn = () => {};
  globalThis.fetch = async (...request) => {
    const answer = await nodeFetch(...request);
    if (request[1]?.method !== 'PUT') return answer;
    await new Promise<void>((resolve) => (goOn = resolve));
    if (isLost) throw new TypeError('Network request failed');
    return answer;
  };
  const sent = ['on its way', 'still here'].map((text) => channel.sendMessage({ text }));
  await channel.deleteMessage(idOf('still here'));
  await until(() => textsOf(other).includes('on its way'));
  globalThis.fetch = nodeFetch;
  await channel.deleteMessage(idOf('on its way'));
  if (isClosed) await ravis.disconnect();
  goOn();
  await Promise.allSettled(sent);
  if (isClosed) await connect(RAVI);
  await until(() => other.state.messages.at(-1)!.deleted_at);
  expect(textsOf(other)).toEqual([...before, '']);
  await until(() => waitingRoom.read(RAVI).length === 0);
});

test('a message that was taken back is deleted even if it only arrives afterwards', async () => {
  const [ravis, ines] = await connectBoth();
  const [channel, other] = [await open(ravis), await open(ines)];
  let arrive: (() => void) | undefined;
  globalThis.fetch = async (address, request) => {
    if (!isMessage([address, request])) return nodeFetch(address, request);
    arrive = () => void nodeFetch(address, { ...request, signal: null });
    throw new TypeError('Network request failed');
  };
  const sent = channel.sendMessage({ text: 'Slow' });
  await until(() => arrive);
  await channel.deleteMessage(channel.state.messages.at(-1)!.id);
  const shown = jest.fn(() => textsOf(channel).includes('Slow'));
  channel.subscribe(shown);
  await sent;
  await until(() => waitingRoom.read(RAVI).length === 0);
  arrive!();
  await until(() => other.state.messages.at(-1)!.deleted_at);
  expect(textsOf(other).at(-1)).toBe('');
  expect(shown).not.toHaveReturnedWith(true);
});

test.each([
  ['shows again if it can’t be deleted any more', 2, 'Slow'],
  ['stays away if it is deleted all the same', 1, ''],
])('a message that was taken back %s', async (_case, times, expected) => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  const operation = 'DELETE /chat/channels/:cid/messages/:message';
  await post('/control/next', { operation, answer: 'fail', times });
  globalThis.fetch = async (...request) => {
    if (isMessage(request)) await channel.deleteMessage(channel.state.messages.at(-1)!.id);
    const answer = await nodeFetch(...request);
    // The event of a deletion may come before the answer to an earlier one.
    if (request[1]?.method === 'DELETE') await new Promise((resolve) => setTimeout(resolve, 200));
    return answer;
  };
  await channel.sendMessage({ text: 'Slow' });
  expect(textsOf(channel)).not.toContain('Slow');
  await until(() => textsOf(channel).at(-1) === expected);
});

test('a message that was held back or refused can be deleted, also after a restart', async () => {
  const { client } = await connect(RAVI, { beforeSendMessage: (_channel, { text }) => text !== 'held' });
  const channel = await open(client);
  globalThis.fetch = async (...request) =>
    isMessage(request) ? new Response('', { status: 403 }) : nodeFetch(...request);
  await Promise.allSettled(['held', 'refused', 'kept'].map((text) => channel.sendMessage({ text })));
  const idOf = ({ state }: ChatChannel, wanted: string) =>
    state.messages.find(({ text, status }) => text === wanted && status === 'failed')!.id;
  await channel.deleteMessage(idOf(channel, 'held'));
  await client.disconnect();

  const { client: next } = await connect(RAVI);
  const again = next.getChannelById('messaging', PRIVATE);
  await again.deleteMessage(idOf(again, 'refused'));
  await again.watch();
  const unsent = again.state.messages.filter(({ status }) => status !== 'received');
  expect(unsent.map(({ text }) => text)).toEqual(['kept']);
  expect(waitingRoom.read(RAVI)).toHaveLength(1);
});

test('a message that failed ends with its sender’s membership, since nobody would find it again', async () => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  await post('/control/next', { operation: 'PUT /chat/channels/:cid/messages/:message', answer: 'fail' });
  await expect(channel.sendMessage({ text: 'Friday?' })).rejects.toMatchObject({ status: 500 });
  expect(waitingRoom.read(RAVI)).toHaveLength(1);
  await change('ravi', `leaveChatRoom(input: { profileId: 1001, chatRoomId: "${PRIVATE}" }) { success }`);
  await until(() => waitingRoom.read(RAVI).length === 0);
});

test('a client that was away catches up, and starts over when too much happened', async () => {
  const { client, supply } = await connect(RAVI);
  const channel = await open(client);
  const recovered = jest.fn();
  client.on('connection.recovered', recovered);
  const write = (text: string, cid = channel.cid) => addText(chats(backend.world()).channels.get(cid)!, text);

  await post('/control/expire-tokens');
  backend.world().clock.advance(2000);
  opened.at(-1)!.terminate();
  await until(() => !client.isHealthy);
  write('while away');
  write('read before the socket tells', 'community:community-channel-night-bus');
  const room = await open(client, 'community-channel-night-bus', 'community');
  await until(() => recovered.mock.calls.length === 1);
  expect(textsOf(channel).at(-1)).toBe('while away');
  expect([channel.countUnread(), room.countUnread()]).toEqual([2, 1501]);
  expect(supply).toHaveBeenCalledTimes(2);

  const stopReading = room.keepMessages();
  const read = room.state.messages;
  opened.at(-1)!.terminate();
  await until(() => !client.isHealthy);
  write('far below', room.cid);
  for (let count = 0; count < 510; count++) write(`many ${count}`);
  await post('/control/next', { operation: 'POST /chat/channels/:cid/query', answer: 'fail' });
  channel.subscribe(() => {});
  await until(() => recovered.mock.calls.length === 2);
  expect(recovered).toHaveBeenLastCalledWith(expect.objectContaining({ has_gap: true }));
  await until(() => textsOf(channel).at(-1) === 'many 509', 8);
  expect(channel.countUnread()).toBe(512);
  expect(channel.state).toMatchObject({ hasOlderMessages: true, messages: { length: 25 } });
  // As a list does once somebody writes there.
  await room.watch({ messages: { limit: 1 } });
  expect(room.state.messages).toBe(read);
  stopReading();
  await until(() => textsOf(room).at(-1) === 'far below');
}, 20_000);

test('what others write after the lists have loaded, and before the first connection stands, isn’t missing', async () => {
  await post('/control/chat-sockets/drop', { milliseconds: 500 });
  const connected = connect(RAVI);
  const channel = await open(clients.at(-1)!);
  addText(channelById(backend.world(), PRIVATE)!, 'Early');
  await connected;
  expect(textsOf(channel).at(-1)).toBe('Early');
});

test('what others write while a conversation is still on its way, and the connection too, isn’t missing', async () => {
  await post('/control/chat-sockets/drop', { milliseconds: 300 });
  globalThis.fetch = async (...request) => {
    const answer = await nodeFetch(...request);
    addText(channelById(backend.world(), PRIVATE)!, 'Early');
    // By then, a connection would stand that knows nothing of it.
    await new Promise((resolve) => setTimeout(resolve, 1500));
    return answer;
  };
  const connected = connect(RAVI, { timeoutMs: 5000 });
  const channel = await open(clients.at(-1)!);
  await connected;
  expect(textsOf(channel).at(-1)).toBe('Early');
});

test('a connection that died unnoticed is replaced once the app is back', async () => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  const dead = opened.at(-1)!;
  dead.pause();
  addText(channelById(backend.world(), PRIVATE)!, 'Hello?');
  client.retryNow();
  await until(() => opened.at(-1) !== dead, 6);
  await until(() => client.isHealthy);
  expect(textsOf(channel).at(-1)).toBe('Hello?');
  dead.terminate();
});

test('a list that failed as the app was left is read again after the return', async () => {
  let isAway = false;
  const { client } = await connect(RAVI, { isAway: () => isAway });
  isAway = true;
  client.retryNow();
  globalThis.fetch = async () => Promise.reject(new TypeError('Network request failed'));
  const list = await openList(client, { filters: {}, options: {}, place: placeMessages });
  expect(list.current().error).not.toBeNull();
  globalThis.fetch = nodeFetch;
  isAway = false;
  client.retryNow();
  await until(() => list.current().channels.length > 0);
});

test('nobody gets in with a token that keeps being refused', async () => {
  const { client, supply: supplyAgain } = await connect(RAVI);
  supplyAgain.mockResolvedValue('none');
  await post('/control/expire-tokens');
  backend.world().clock.advance(2000);
  await expect(client.queryChannels({})).rejects.toMatchObject({ status: 401 });

  const supply = jest.fn(async () => 'none');
  await expect(client.connect({ id: RAVI }, supply)).rejects.toMatchObject({ status: 401 });
  expect(supply).toHaveBeenCalledTimes(2);
  expect(client.userId).toBeNull();
});

test('what is written after a long sleep waits until there is a token that counts', async () => {
  const { client } = await connect(RAVI);
  const first = await supplyToken('ravi');
  backend.world().clock.advance(1000);
  const equallyOld = await supplyToken('ravi');
  const supply = jest.fn(() => supplyToken('ravi'));
  supply
    .mockResolvedValueOnce(first)
    .mockResolvedValueOnce(equallyOld)
    .mockRejectedValueOnce(new Error('Offline'));
  await client.connect({ id: RAVI }, supply);
  const channel = await open(client);
  backend.world().clock.advance(2000);
  await post('/control/expire-tokens');
  backend.world().clock.advance(2000);
  await channel.sendMessage({ text: 'Good morning' });
  expect(supply.mock.calls).toEqual([[null], [first], [equallyOld], [equallyOld]]);
});

test('nothing of one user reaches the next', async () => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  const heard = jest.fn();
  client.on(heard);
  const late = client.queryChannels({});
  const waiting = channel.sendMessage({ text: 'Too late' });
  await Promise.all([
    client.connect({ id: INES }, () => supplyToken('ines')),
    expect(late).rejects.toThrow(/left the chat|abort/),
    expect(waiting).rejects.toThrow(/left the chat|abort/),
    expect(channel.markRead().then(() => channel.watch())).rejects.toThrow(/left the chat|abort/),
  ]);
  expect(client.userId).toBe(INES);
  expect(client.getChannelById('messaging', PRIVATE)).not.toBe(channel);
  const [first] = await client.queryChannels({ members: { $in: [RAVI] }, id: { $eq: PRIVATE } });
  expect(first!.state.membership?.user_id).toBe(INES);
});

test('the gate holds a message back, and lets it go once later', async () => {
  let sendLater: () => Promise<void>;
  let afterRestart: unknown;
  const { client } = await connect(RAVI, {
    beforeSendMessage: (_channel, _message, send) => {
      sendLater = send;
      afterRestart = waitingRoom.read(RAVI)[0]?.written?.message;
      return false;
    },
  });
  const channel = await open(client);
  await expect(channel.sendMessage({ text: 'Hold' })).rejects.toBe('You are not allowed to send messages');
  const held = { text: 'Hold', status: 'failed' };
  expect([afterRestart, channel.state.messages.at(-1)]).toMatchObject([held, held]);
  await sendLater!();
  expect(channel.state.messages.filter(({ text }) => text === 'Hold')).toMatchObject([
    { status: 'received' },
  ]);
});

test('lists stay in order while others write, each by its own rule', async () => {
  const world = backend.world();
  chats(world).channels.forEach(({ members }) => members.forEach((member) => (member.pinned_at = null)));
  const { client } = await connect(RAVI);
  const options = getChannelListOptions(1);
  await post('/control/next', { operation: 'POST /chat/channels', answer: 'hang' });
  const messages = await openList(client, {
    filters: PRIVATE_CHAT_CHANNELS_FILTERS,
    sort: PINNED_FIRST_THEN_LAST_MSG,
    options,
    place: placeMessages,
  });
  const requests = await openList(client, {
    filters: PRIVATE_CHAT_CHANNELS_REQUESTS_FILTERS,
    options,
    place: placeRequests,
  });
  const [first, second, third] = messages.current().channels;
  const request = requests.current().channels[1]!;
  const top = () => messages.current().channels.slice(0, 3);
  const write = ({ cid }: { cid: string }) => {
    const channel = chats(world).channels.get(cid)!;
    addText(
      channel,
      'Up',
      [...channel.members.keys()].find((id) => id !== RAVI),
    );
  };

  await third!.pin();
  await until(() => top()[0] === third);
  write(second!);
  await until(() => top()[1] === second);
  expect(top()).toEqual([third, second, first]);

  // One that stands on a later page.
  const last = [...chats(world).channels.values()].findLast(
    ({ data, members }) => data.channel_type === 'private' && members.get(RAVI)?.status === 'member',
  )!;
  expect(messages.current().channels.map(({ cid }) => cid)).not.toContain(last.cid);
  await post('/control/next', { operation: 'POST /chat/channels/:cid/query', answer: 'cut' });
  write(last);
  await until(() => top()[0]!.cid === last.cid);

  await request.acceptInvite();
  await until(() => messages.current().channels.includes(request));
  expect(requests.current().channels).not.toContain(request);
  const left = chats(world).channels.get(first!.cid)!;
  removeMember(world, left, left.members.get(RAVI)!);
  await until(() => !messages.current().channels.includes(first!));

  const readAll = () =>
    client.queryChannels(PRIVATE_CHAT_CHANNELS_FILTERS, PINNED_FIRST_THEN_LAST_MSG, { limit: 100 });
  const oldest = (await readAll()).at(-1)!;
  await oldest.pin();
  await until(() => top().includes(oldest));
  await oldest.unpin();
  await until(() => !top().includes(oldest));
  await messages.loadNextPage();
  const idsOf = (channels: readonly ChatChannel[]) => channels.map(({ cid }) => cid);
  expect(idsOf(messages.current().channels)).toEqual(idsOf(await readAll()));
});

test('a new conversation whose request fails as the line is lost is listed once it is back', async () => {
  const { client } = await connect(RAVI);
  const list = await openList(client, {
    filters: PRIVATE_CHAT_CHANNELS_FILTERS,
    sort: PINNED_FIRST_THEN_LAST_MSG,
    options: getChannelListOptions(1),
    place: placeMessages,
  });
  const last = [...chats(backend.world()).channels.values()].findLast(
    ({ data, members }) => data.channel_type === 'private' && members.get(RAVI)?.status === 'member',
  )!;
  const isListed = () => list.current().channels.some(({ cid }) => cid === last.cid);
  expect(isListed()).toBe(false);
  const lose = jest.fn(async () => Promise.reject(new TypeError('Network request failed')));
  globalThis.fetch = lose;
  addText(
    last,
    'Up',
    [...last.members.keys()].find((id) => id !== RAVI),
  );
  await until(() => lose.mock.calls.length > 0);
  opened.at(-1)!.terminate();
  await until(() => !client.isHealthy);
  globalThis.fetch = nodeFetch;
  await until(() => client.isHealthy);
  await until(isListed);
});

test('nobody is missing after a conversation moved further down while a page was under way', async () => {
  const { client } = await connect(RAVI);
  const query = { filters: PRIVATE_CHAT_CHANNELS_FILTERS, sort: PINNED_FIRST_THEN_LAST_MSG };
  const readAll = () => client.queryChannels(query.filters, query.sort, { limit: 100 });
  const oldest = (await readAll()).at(-1)!;
  await oldest.pin();
  const list = await openList(client, { ...query, options: { limit: 3 }, place: placeMessages });
  globalThis.fetch = async (...request) => {
    globalThis.fetch = nodeFetch;
    const answer = await nodeFetch(...request);
    await oldest.unpin();
    await until(() => !oldest.state.membership!.pinned_at);
    return answer;
  };
  while (list.current().hasNextPage) await list.loadNextPage();
  expect(list.current().channels.map(({ id }) => id)).toEqual((await readAll()).map(({ id }) => id));
});

test('a channel that can’t be read is left out alone, and its list goes on behind it', async () => {
  const { client } = await connect(RAVI);
  const filters = PRIVATE_CHAT_CHANNELS_FILTERS;
  const [, ...others] = await client.queryChannels(filters, undefined, { limit: 100 });
  globalThis.fetch = async (...request) => {
    const answer = await nodeFetch(...request);
    return Response.json([{}, ...(await answer.json()).slice(1)]);
  };
  const list = await openList(client, { filters, options: { limit: 8 }, place: placeMessages });
  while (list.current().hasNextPage) await list.loadNextPage();
  expect(list.current().channels.map(({ id }) => id)).toEqual(others.map(({ id }) => id));
  // A page of nothing else would come again and again.
  const single = await openList(client, { filters, options: { limit: 1 }, place: placeMessages });
  await single.loadNextPage();
  expect(single.current().hasNextPage).toBe(false);
  // It isn't gone.
  await expect(client.queryChannels({ id: PRIVATE })).rejects.toThrow('can’t be read');
});

test.each([
  { filters: 'x' },
  { filters: { $or: [3] } },
  { filters: { $or: [{ $or: [] }] } },
  { filters: { name: { $in: 'x' } } },
  { filters: { name: { $autocomplete: 3 } } },
  { filters: { name: { $unknown: 'x' } } },
  { sort: 'x' },
  { sort: [null] },
  { sort: [{ name: 'up' }] },
])('a query that can’t be read is refused: %j', async ({ filters = {}, sort }) => {
  const { client } = await connect(RAVI);
  const room = await open(client, 'artist-channel-mirasol');
  for (const ask of [client.queryChannels, room.queryMembers.bind(room)])
    await expect(ask(filters as never, sort as never)).rejects.toMatchObject({ status: 400 });
});

test('a search and the strip of rooms keep out rooms that others write in', async () => {
  const world = backend.world();
  const { client } = await connect(RAVI);
  const openRooms = async (text: string, limit: number, place: ChannelListQuery['place']) => {
    const filters = ARTIST_AND_COMMUNITY_CHAT_CHANNELS_FILTERS(text);
    const options = { ...getChannelListOptions(1), limit };
    const list = await openList(client, { filters, sort: CHANNEL_LIST_SORT, options, place });
    return () => list.current().channels.map(({ cid }) => cid);
  };
  const found = await openRooms('bass', 15, placeFoundChatrooms);
  const inbox = await openRooms('', 1, placeChatrooms);
  const unknown = [...chats(world).channels.values()].find(
    ({ room, members, cid }) => room && members.has(RAVI) && !inbox().includes(cid) && !found().includes(cid),
  )!;
  addText(unknown);
  await until(() => inbox().includes(unknown.cid));
  expect(found()).toEqual(['community:community-channel-bass-end']);

  const everything = await openRooms('', 100, placeStripRooms);
  const strip = await openRooms('', 2, placeStripRooms);
  const [first, second] = strip();
  const last = everything().at(-1)!;
  expect(found()).not.toContain(last);

  for (const cid of [last, second!]) addText(chats(world).channels.get(cid)!);
  await until(() => strip()[0] === second);
  expect(everything().slice(0, 2)).toEqual([second, last]);
  expect(strip()).toEqual([second, first]);
  expect(found()).toEqual(['community:community-channel-bass-end']);
});

test('people who join a room find what was written before', async () => {
  const { client } = await connect(RAVI);
  const world = backend.world();
  const room = chats(world).channels.get('community:community-channel-night-bus')!;
  removeMember(world, room, room.members.get(RAVI)!);
  const channel = await open(client, room.id, room.type);
  expect(channel.state).toMatchObject({ membership: null, messages: [], data: { own_capabilities: [] } });
  const oblune_data = { type: 'ChatRoomCreated' };
  addMessage(world, room, {
    id: 'unheard',
    type: 'system',
    text: 'Before you came',
    userId: INES,
    oblune_data,
  });
  addMember(world, room, RAVI);
  await until(() => textsOf(channel).at(-1) === 'Before you came');
  expect(channel.state.messages.at(-1)).toMatchObject({ type: 'system', oblune_data });
  expect(channel.data.own_capabilities).toContain('send-message');
});

test('people who join a room while it is being read find what was written before, too', async () => {
  const { client } = await connect(RAVI);
  const world = backend.world();
  const room = channelById(world, 'community-channel-night-bus')!;
  removeMember(world, room, room.members.get(RAVI)!);
  const channel = await open(client, room.id, room.type);
  globalThis.fetch = async (...request) => {
    globalThis.fetch = nodeFetch;
    const answer = await nodeFetch(...request);
    addMember(world, room, RAVI);
    await until(() => channel.state.membership);
    return answer;
  };
  await channel.watch();
  await until(() => textsOf(channel).length > 0);
  expect(textsOf(channel).at(-1)).toBe(room.messages.at(-1)!.text);
});

test('rights: strangers, invitations, bans', async () => {
  const [ravis, ines] = await connectBoth();
  const requests = { channel_type: { $eq: 'private' }, joined: { $eq: false } };
  const [first, second] = await ravis.queryChannels(requests);
  await expect(open(ines, first!.id)).rejects.toMatchObject({ status: 404 });
  await expect(first!.sendMessage({ text: 'Not yet' })).rejects.toMatchObject({ status: 403 });
  await Promise.all([first!.acceptInvite(), second!.refuseInvite()]);
  await until(() => first!.state.membership?.status === 'member');
  await first!.sendMessage({ text: 'Hello' });
  expect((await ravis.queryChannels(requests)).map(({ id }) => id)).not.toContain(second!.id);

  const ROOM = 'artist-channel-mirasol';
  channelById(backend.world(), ROOM)!.members.get(INES)!.channel_role = 'channel_moderator';
  const [room, moderated] = await Promise.all([ravis, ines].map((client) => open(client, ROOM)));
  await expect(room!.banUser(INES)).rejects.toMatchObject({ status: 403 });
  for (const minutes of [-1, 1e10, 1e15])
    await expect(moderated!.banUser(RAVI, minutes)).rejects.toMatchObject({ status: 400 });
  await moderated!.banUser(RAVI, 60);
  await until(() => !room!.data.own_capabilities?.includes('send-message'));
  await expect(room!.sendMessage({ text: 'Hm' })).rejects.toMatchObject({ status: 403 });
  const input = `input: { profileId: 1001, chatRoomId: "${ROOM}" }`;
  await change('ravi', `leaveChatRoom(${input}) { success }`);
  await change('ravi', `joinChatRoom(${input}) { joined }`);
  await expect(room!.sendMessage({ text: 'Back!' })).rejects.toMatchObject({ status: 403 });
  await moderated!.banUser(RAVI, 0);
  await until(() => room!.data.own_capabilities?.includes('send-message'));

  const page = await room!.queryMembers({}, [{ created_at: -1 }], { limit: 15, offset: 15 });
  expect(page).toHaveLength(2);
});

test('only its members see who belongs to a private room', async () => {
  const id = 'community-channel-bass-end';
  const room = channelById(backend.world(), id)!;
  room.members.delete(INES);
  const query = `{ getChatChannelMembers(chatChannelExternalId: "${id}") { total } }`;
  const ask = async (name: string) => (await post('/api/graphql', { query }, await signIn(name))).data;
  const [ravis, ines] = await connectBoth();
  const [own, strange] = await Promise.all([ravis, ines].map((client) => open(client, id, 'community')));

  expect(Object.keys(own!.state.members)).toContain(RAVI);
  expect(await ask('ravi')).toMatchObject({ getChatChannelMembers: { total: room.members.size } });
  expect(strange!.state).toMatchObject({ members: {}, messages: [], data: { name: room.data.name } });
  await expect(strange!.queryMembers({})).rejects.toMatchObject({ status: 403 });
  expect((await ask('ines'))?.getChatChannelMembers).toBeUndefined();
});

test.each([
  ['a friend', true, 'member'],
  ['a stranger', false, 'pending'],
])(
  'whoever deleted a chat with %s is reached again, and has lost the old messages',
  async (_, areFriends, status) => {
    const world = backend.world();
    if (areFriends)
      friendships(world).push({ from: 1001, to: 1002, status: 'MUTUAL', isAnonymous: false, createdAt: '' });
    else endFriendship(world, 1001, 1002);
    const [ravis, ines] = await connectBoth();
    const [own, other] = [await open(ravis), await open(ines)];
    const before = own.state;
    await change('ines', `leaveChatRoom(input: { chatRoomId: "${PRIVATE}", profileId: 1002 }) { success }`);
    await until(() => !other.state.membership);
    expect(own.state).toBe(before);
    await expect(open(ines, PRIVATE)).rejects.toMatchObject({ status: 404 });

    await own.sendMessage({ text: 'Still there?', quoted_message_id: before.messages.at(-1)!.id });
    await until(() => other.state.membership?.status === status);
    await until(() => other.state.messages.length === 1);
    expect(other.state).toMatchObject({ unread: 1, hasOlderMessages: false });
    expect(other.state.messages[0]!.text).toBe('Still there?');
    expect(other.state.messages[0]!.quoted_message).toBeUndefined();
    expect(own.state.messages.length).toBe(before.messages.length + 1);
  },
);

const block = (blocks: string) =>
  `${blocks}Profile(input: { profileId: 1002, blockedProfileId: 1001 }) { success }`;

test.each([
  ['blocks them', block('block'), 'RECIPIENT_REFUSES', 'ines', block('unblock')],
  [
    'deletes their account',
    'deleteUserProfile(input: { profileId: 1002 }) { success }',
    'RECIPIENT_GONE',
    undefined,
    null,
  ],
])('nobody can write to somebody who %s', async (_, query, code, handle, undo) => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  const mayWrite = () => channel.data.own_capabilities?.includes('send-message');
  await change('ines', query);
  await until(() => !mayWrite());
  await expect(channel.sendMessage({ text: 'Hello?' })).rejects.toMatchObject({ status: 403, code });
  const again = await open((await connect(RAVI)).client);
  for (const { state } of [channel, again]) {
    expect(state.members[INES]!.user?.handle).toBe(handle);
    expect(state.members[INES]!.user?.online).toBeUndefined();
  }
  expect(again.state.messages.find(({ user }) => user?.id === INES)!.user?.handle).toBe(handle);
  if (!undo) return;
  await change('ines', undo);
  await until(mayWrite);
  await channel.sendMessage({ text: 'Hello again' });
});

test('the first message of a request is unread, and whoever asked never learns that it was deleted', async () => {
  const world = backend.world();
  const [ravis, ines] = await connectBoth();
  chats(world).channels.delete(`messaging:${PRIVATE}`);
  endFriendship(world, 1001, 1002);
  const counts = async () => {
    const query = '{ getUnreadChatCounts { pendingMessageRequestsCount unreadPrivateChannelsCount } }';
    return (await post('/api/graphql', { query }, await signIn('ines'))).data.getUnreadChatCounts;
  };
  const { pendingMessageRequestsCount: open1, unreadPrivateChannelsCount: unread } = await counts();
  await change(
    'ravi',
    'sendDirectMessageRequest(input: { profileId: 1001, recipientProfileId: 1002, message: "Hi" }) { channelId }',
  );
  expect(await ines.getUnreadChannels()).toContainEqual({ channel_id: PRIVATE, unread: 1, is_request: true });
  expect(await counts()).toEqual({
    pendingMessageRequestsCount: open1 + 1,
    unreadPrivateChannelsCount: unread,
  });

  const [own, other] = [await open(ravis), await open(ines)];
  const heard = jest.fn();
  ravis.on(heard);
  await other.refuseInvite();
  await expect(open(ines)).rejects.toMatchObject({ status: 404 });
  const before = other.state;
  await own.sendMessage({ text: 'Hello?' });
  expect(heard.mock.calls.map(([{ type }]) => type)).toEqual(['message.new']);
  expect(other.state).toBe(before);
  expect(await ines.getUnreadChannels()).not.toContainEqual(expect.objectContaining({ channel_id: PRIVATE }));
});

test.each([
  { mentioned_user_ids: [null] },
  { mentioned_user_ids: ['profile-9'] },
  { mentioned_user_ids: 'profile-1001' },
  { attachments: [3] },
  { text: { length: 3 } },
  { quoted_message_id: 3 },
])('a message that nobody could read is refused: %j', async (draft) => {
  const { client } = await connect(RAVI);
  const channel = await open(client);
  await expect(channel.sendMessage({ text: 'x', ...draft } as never)).rejects.toMatchObject({ status: 400 });
  await channel.watch();
});

test('a community whose only moderator leaves goes to its oldest member, and ends with the last one', async () => {
  const BASS_END = 'community-channel-bass-end';
  const world = backend.world();
  const room = channelById(world, BASS_END)!;
  const leave = async (name: string, profileId: number) => {
    const input = `{ chatRoomId: "${BASS_END}", profileId: ${profileId} }`;
    const { leaveChatRoom } = await change(name, `leaveChatRoom(input: ${input}) { success }`);
    expect(leaveChatRoom.success).toBe(true);
  };
  const moderators = () =>
    [...room.members.values()]
      .filter(({ channel_role }) => channel_role === 'channel_moderator')
      .map(({ user_id }) => user_id);

  expect(moderators()).toEqual([RAVI]);
  const [, banned, oldest] = [...room.members.keys()];
  room.bans.set(banned!, null);
  await leave('ravi', 1001);
  expect(moderators()).toEqual([oldest]);

  room.members.clear();
  addMember(world, room, RAVI, { channel_role: 'channel_moderator' });
  addMember(world, room, INES);
  room.bans.set(INES, null);
  await leave('ravi', 1001);
  expect(moderators()).toEqual([INES]);
  const { client } = await connect(INES);
  await expect((await open(client, BASS_END, 'community')).banUser(INES, 0)).rejects.toMatchObject({
    status: 403,
  });
  const mute = `{ chatRoomId: "${BASS_END}", profileId: 1002, timeoutMinutes: 0 }`;
  expect(await change('ines', `muteChatChannelMember(input: ${mute}) { success }`)).toBeFalsy();
  expect(room.bans.get(INES)).toBeNull();

  await leave('ines', 1002);
  expect(channelById(world, BASS_END)).toBeUndefined();
});

test('somebody who comes or goes is seen by the other one of a conversation, also after a lost line', async () => {
  const { client: ravis } = await connect(RAVI);
  const own = await open(ravis);
  const isThere = () => own.state.members[INES]?.user?.online;
  const line = opened.at(-1)!;
  const { client: ines } = await connect(INES);
  await until(isThere);
  line.pause();
  await ines.disconnect();
  line.terminate();
  await until(() => !isThere());
  expect(own.state.members[INES]!.user?.last_active).toBeDefined();
});

test('a device that dies without a sign is gone after 40 seconds, and one that only rests is not', async () => {
  const { client } = await connect(RAVI);
  const own = await open(client);
  const isThere = () => own.state.members[INES]?.user?.online;
  const hello = JSON.stringify({ type: 'hello', token: await supplyToken('ines') });

  const enter = async (options?: { autoPong: boolean }) => {
    const line = new WebSocket(`${backend.origin.replace('http', 'ws')}/chat/socket`, options);
    await once(line, 'open');
    line.send(hello);
    await once(line, 'message');
    return line;
  };

  jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'performance', 'queueMicrotask', 'setImmediate'] });
  let resting: WebSocket;
  try {
    const dead = await enter({ autoPong: false });
    resting = await enter();
    const pass = async (seconds: number) => {
      for (let passed = 0; passed < seconds; passed += 5) {
        jest.advanceTimersByTime(5000);
        // Whatever was on its way has arrived by then.
        resting.ping();
        await once(resting, 'pong');
      }
    };
    await pass(35);
    expect(dead.readyState).toBe(WebSocket.OPEN);
    await pass(60);
    expect([dead.readyState, resting.readyState]).toEqual([WebSocket.CLOSED, WebSocket.OPEN]);
    expect(isThere()).toBe(true);

    resting.pause();
    jest.advanceTimersByTime(40_000);
  } finally {
    jest.useRealTimers();
  }
  await until(() => !isThere());
  resting.terminate();
});

test('whoever collects a release is a collector in the rooms of its artist, also if they join later', async () => {
  const { client } = await connect(RAVI);
  const room = await open(client, 'artist-channel-mirasol');
  const badge = () => room.state.membership?.oblune_data?.supported_count;
  const collect = (itemId: number) => {
    const ids = `profileId: 1001, itemId: ${itemId}, itemReleaseId: ${50_000 + itemId}`;
    return change('ravi', `purchaseItemRelease(input: { ${ids}, creditAmount: 60 }) { amountPaid }`);
  };
  const before = badge()!;
  await collect(PALMS_ALBUM);
  await until(() => badge() === before + 1);
  const announced = { type: 'ItemCollected', itemId: PALMS_ALBUM, amountSpentOblune: 60 };
  await until(() => room.state.messages.at(-1)!.type === 'system');
  expect(room.state.messages.at(-1)!.oblune_data).toMatchObject(announced);

  const input = `input: { profileId: 1001, chatRoomId: "${room.id}" }`;
  await change('ravi', `leaveChatRoom(${input}) { success }`);
  await until(() => !room.state.membership);
  await change('ravi', `joinChatRoom(${input}) { joined }`);
  await until(() => badge() === 4);
});
