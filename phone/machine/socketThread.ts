// Sockets need the globals of Node, which the phone takes away in its own thread.
import { parentPort } from 'node:worker_threads';
import { WebSocket } from 'ws';

import type { SocketOrder } from './sockets';

const sockets = new Map<number, WebSocket>();
const tell = (event: string, body: object) => parentPort!.postMessage([event, body]);

function open(id: number, url: string, protocols: string[], headers: Record<string, string>) {
  const socket = new WebSocket(url, protocols, { headers });
  sockets.set(id, socket);
  socket.on('open', () => tell('websocketOpen', { id, protocol: socket.protocol }));
  socket.on('message', (data) => tell('websocketMessage', { id, type: 'text', data: String(data) }));
  socket.on('close', (code, reason) => tell('websocketClosed', { id, code, reason: String(reason) }));
  socket.on('error', ({ message }) => tell('websocketFailed', { id, message }));
}

parentPort!.on('message', (order: SocketOrder) => {
  if (order.do === 'drop') return sockets.forEach((socket) => socket.terminate());
  if (order.do === 'open') return open(order.id, order.url, order.protocols, order.headers);
  const socket = sockets.get(order.id);
  if (order.do === 'close') {
    // One that is still opening can't be closed, and opens.
    if (socket?.readyState === WebSocket.OPEN) socket.close(order.code, order.reason);
    return;
  }
  socket?.send(order.data);
});
