import { addOlderMessages, applyEvent, EMPTY_CHANNEL } from './channelState';
import { cleanMessage } from './clean';
import type { ChatMessage } from './types';

const write = (message: object) =>
  cleanMessage({ status: 'received', created_at: '1', ...message } as ChatMessage);

test('a message of any client is one that can be shown', () => {
  const quoted_message = { id: 'a', text: 7, attachments: {} };
  const message = write({
    id: 'b',
    attachments: [null, { image_url: 3 }],
    mentioned_users: null,
    quoted_message,
  });
  expect(message).toMatchObject({
    text: '',
    attachments: [{ type: '', image_url: undefined }],
    mentioned_users: [],
    quoted_message: { text: '', attachments: [] },
  });
});

test('what is taken back can’t be read in its answers any more', () => {
  const question = write({ id: 'a', text: 'Secret' });
  const answer = write({ id: 'b', text: 'Oh', quoted_message: question });
  const state = { ...EMPTY_CHANNEL, messages: [question, answer] };
  const deleted = write({ id: 'a', text: '', type: 'deleted' });
  const after = applyEvent(state, { type: 'message.deleted', message: deleted }, 'me');
  expect(after.messages[1]).toMatchObject({ text: 'Oh', quoted_message: { type: 'deleted' } });
  expect(JSON.stringify(after)).not.toContain('Secret');
});

test('whoever changes their picture has the new one beside their messages, too', () => {
  const user = { id: 'theo', image: 'hat.webp' };
  const state = {
    ...EMPTY_CHANNEL,
    messages: [write({ id: 'a', user }), write({ id: 'b', user: { id: 'me' } })],
  };
  const after = applyEvent(state, { type: 'typing.start', user: { id: 'theo', image: 'beach.webp' } }, 'me');
  expect(after.messages.map((message) => message.user?.image)).toEqual(['beach.webp', undefined]);
  expect(after.messages[1]).toBe(state.messages[1]);
});

test('one person has one name, also in what is quoted, and when only older messages tell of the new one', () => {
  const theo = { id: 'theo', name: 'Theo' };
  const quoted_message = write({ id: 'b', user: theo });
  const state = {
    ...EMPTY_CHANNEL,
    messages: [quoted_message, write({ id: 'c', user: { id: 'me' }, quoted_message })],
  };
  const renamed = { ...theo, name: 'Theodor' };
  const { messages } = addOlderMessages(state, [write({ id: 'a', created_at: '0', user: renamed })], false);
  expect(messages.map((one) => (one.quoted_message ?? one).user?.name)).toEqual(Array(3).fill('Theodor'));
});

test('a message that still waits, though it has arrived, shows as sent once it is read', () => {
  const state = { ...EMPTY_CHANNEL, messages: [write({ id: 'b' }), write({ id: 'a', status: 'sending' })] };
  const { messages } = addOlderMessages(state, [write({ id: 'a', created_at: '0' })], false);
  expect(messages.map(({ id, status }) => `${id} ${status}`)).toEqual(['a received', 'b received']);
});
