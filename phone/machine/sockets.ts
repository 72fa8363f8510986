import { join } from 'node:path';
import { Worker } from 'node:worker_threads';

export type SocketOrder =
  | { do: 'open'; id: number; url: string; protocols: string[]; headers: Record<string, string> }
  | { do: 'send'; id: number; data: string }
  | { do: 'close'; id: number; code: number; reason: string }
  /** All connections end without a close frame, as when the network goes. */
  | { do: 'drop' };

type Tell = (event: string, body: object) => void;

/** The thread starts with the first socket: most walks open none. */
export function createSockets(tell: Tell) {
  let thread: Worker | null = null;
  const start = () => {
    const file = JSON.stringify(join(__dirname, 'socketThread.ts'));
    const worker = new Worker(`require('tsx/cjs'); require(${file})`, { eval: true });
    worker.on('message', ([event, body]) => tell(event, body));
    worker.unref();
    return worker;
  };
  return (order: SocketOrder) => {
    if (order.do !== 'open' && !thread) return;
    thread ??= start();
    thread.postMessage(order);
  };
}
