import { fork } from 'node:child_process';
import { join } from 'node:path';

import type { Start } from '../walk';
import type { App } from './app';

export interface Order {
  app: App;
  /** The backend's address. */
  origin: string;
  start: Start;
  /** The folder that is the phone's storage. */
  storage: string;
  walk?: { file: string; index: number; run: number };
  /** A screen to be drawn instead. */
  screen?: { route: string; params?: object };
}

export type Message = { step: string } | { error: string | null; page?: string };

interface Result {
  error: string | null;
  steps: string[];
  page?: string;
}

const LONGEST_MS = 90_000;

/** In a process of its own: the app changes the globals, and they can't be put back. */
export function runInProcess(order: Order) {
  return new Promise<Result>((resolve) => {
    const steps: string[] = [];
    let printed = '';
    const child = fork(join(__dirname, 'runWalk.ts'), {
      stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
      env: { ...process.env, ...(order.start.isSmall && { SMALL_PHONE: 'yes' }) },
    });
    const timer = setTimeout(() => end(`Not over after ${LONGEST_MS / 1000} s`), LONGEST_MS);
    const end = (error: string | null, page?: string) => {
      clearTimeout(timer);
      child.removeAllListeners();
      child.kill('SIGKILL');
      resolve({ error: error && `${error}\n${printed}`.trim(), steps, page });
    };
    child.stdout!.on('data', (text) => (printed += text));
    child.stderr!.on('data', (text) => (printed += text));
    child.on('message', (message: Message) => {
      if ('step' in message) steps.push(message.step);
      else end(message.error, message.page);
    });
    child.on('exit', (code) => end(`The process ended with ${code}`));
    child.send(order);
  });
}
