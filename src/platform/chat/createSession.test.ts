import { createSession } from './createSession';
import type { WaitingMessage } from './types';

jest.mock('./openLine', () => ({ openLine: () => ({}) }));

test('an unsent message still waits once the next one is written, and keeps its place when it is tried again', () => {
  let waiting: readonly WaitingMessage[] = [];
  const never = () => new Promise<never>(() => {});
  let ids = 0;
  const ignore = () => {};
  const session = createSession(
    {
      url: '',
      timeoutMs: 1000,
      beforeSendMessage: async () => true,
      createId: () => String(++ids),
      appendFile: never,
      waitingRoom: { read: () => waiting, write: (_user, messages) => void (waiting = messages) },
    },
    { id: 'ravi', name: 'Ravi' },
    never,
    { emit: ignore, onOpened: ignore, onRefused: ignore },
  );
  for (const cid of ['messaging:a', 'messaging:b']) void session.findChannel(cid).sendMessage({ text: cid });
  void session.findChannel('messaging:a').retryMessage('1');
  expect(waiting.map(({ cid }) => cid)).toEqual(['messaging:a', 'messaging:b']);
});
