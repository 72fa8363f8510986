import type { ChatMessage } from '#/platform/chat/types';
import { createMessageRows } from './arrangeMessages';

const write = (id: string, day: number, fields: Partial<ChatMessage> = {}) =>
  ({
    id,
    type: 'regular',
    user: { id: 'ines' },
    created_at: `2026-03-0${day}T12:00:00Z`,
    ...fields,
  }) as ChatMessage;

test('messages without a row split no run, and start no day', () => {
  const unknown = { type: 'system', oblune_data: { type: 'FromTheFuture' } } as const;
  const rows = createMessageRows()(
    [
      write('first', 1),
      write('unknown', 1, unknown),
      write('deleted', 1, { user: { id: 'ravi' }, deleted_at: '2026-03-01T12:00:00Z' }),
      write('second', 1),
      write('later', 2, unknown),
    ],
    'ravi',
  );
  expect(rows.map(({ message, place, startsDay }) => [message.id, place, startsDay])).toEqual([
    ['second', 'bottom', false],
    ['first', 'top', true],
  ]);
});

test('a notice splits the run around it', () => {
  const notice = write('notice', 1, { system_message: true });
  const rows = createMessageRows()([write('first', 1), notice, write('second', 1)], 'ravi');
  expect(rows.map(({ place }) => place)).toEqual(['single', 'single', 'single']);
});
