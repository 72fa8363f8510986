import type { FastifyInstance } from 'fastify';
import { WebSocketServer, type WebSocket } from 'ws';

import { connectBundler } from '../../core/webApp';
import type { World } from '../../core/world';
import { notePresence, setTyping } from './changes';
import { addSocket, refuse, removeSocket } from './events';
import { chats, userOf } from './state';
import { readChatToken } from './token';

const REPLACED = 4410;

const REFUSALS = 3;

const PING_MS = 15_000;
const LONGEST_SILENCE_MS = 40_000;

/** A dead connection doesn't close. A living one answers these pings, also while a hidden page's timers rest. */
function endWhenSilent(socket: WebSocket) {
  const ping = setInterval(() => socket.ping(), PING_MS).unref();
  const silence = setTimeout(() => socket.terminate(), LONGEST_SILENCE_MS).unref();
  const hear = () => void silence.refresh();
  socket.on('message', hear);
  socket.on('pong', hear);
  socket.on('close', () => {
    clearInterval(ping);
    clearTimeout(silence);
  });
}

/**
 * A client says who it is and which event it got last, and receives everything since. Its token has to be
 * valid for whatever it sends or receives; with a new token it can continue.
 */
export function openSockets(server: FastifyInstance, world: () => World, path: string) {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: 64 * 1024 });
  let closedUntil = 0;
  server.server.on('upgrade', (request, raw, head) => {
    if (request.url === path && Date.now() >= closedUntil)
      sockets.handleUpgrade(request, raw, head, (socket) => listen(socket, world));
    else if (request.url === path || !connectBundler(request, raw)) raw.destroy();
  });
  server.addHook('preClose', async () => {
    sockets.clients.forEach((socket) => socket.terminate());
  });
  return function dropSockets(milliseconds: number) {
    closedUntil = Date.now() + milliseconds;
    sockets.clients.forEach((socket) => socket.terminate());
  };
}

function listen(socket: WebSocket, world: () => World) {
  const own = world();
  let token: unknown;
  let userId: string | null = null;
  let refusals = 0;

  endWhenSilent(socket);
  socket.on('message', (text) => {
    if (world() !== own) return socket.close(REPLACED);
    const said = read(String(text));
    if (said?.type === 'hello') token = said.token;
    const speaker = readChatToken(own, token);
    if (!speaker) return ++refusals < REFUSALS ? refuse(own, socket) : socket.close();
    refusals = 0;

    if (said?.type === 'hello') {
      userId = speaker;
      addSocket(own, socket, userId, token, said.since);
      notePresence(own, userId);
    }
    const channel = chats(own).channels.get(said?.cid);
    if (said?.type === 'typing' && userId && channel?.members.has(userId)) {
      setTyping(own, channel, userOf(own, userId), said.is_typing === true);
    }
    if (said?.type === 'ping') socket.send('{"type":"pong"}');
  });
  socket.on('error', () => socket.terminate());
  socket.on('close', () => {
    removeSocket(own, socket);
    if (userId) notePresence(own, userId);
  });
}

function read(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
