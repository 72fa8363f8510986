import { createOutbox } from './outbox';

const post = jest.fn();
const deliver = () => jest.advanceTimersByTimeAsync(1000);
const bodies = () => post.mock.calls.map(([, { body }]) => JSON.parse(body));

beforeEach(() => {
  jest.useFakeTimers();
  post.mockReset().mockResolvedValue({ ok: true, status: 200 });
  globalThis.fetch = post;
});
afterEach(() => jest.useRealTimers());

test('what was not delivered goes out with the next batch, in order', async () => {
  const outbox = createOutbox<object>(() => 'https://sink.test');
  post.mockRejectedValueOnce(new TypeError('Network request failed'));
  outbox.add({ id: 1 });
  await deliver();
  outbox.add({ id: 2 });
  await deliver();
  expect(bodies()).toEqual([[{ id: 1 }], [{ id: 1 }, { id: 2 }]]);
});

test('an entry that cannot be written holds nothing back', async () => {
  const outbox = createOutbox<object>(() => 'https://sink.test');
  const cycle: Record<string, unknown> = { deep: {} };
  cycle.self = cycle;
  outbox.add({ message: 'broken', attributes: cycle });
  outbox.add({ id: 2 });
  await deliver();
  expect(bodies()).toEqual([[{ message: 'broken' }, { id: 2 }]]);
});

test('a batch that browsers would refuse to keep alive is sent as a usual request', async () => {
  const outbox = createOutbox<object>(() => 'https://sink.test');
  outbox.add({ text: 'x'.repeat(100) });
  await deliver();
  outbox.add({ text: 'x'.repeat(70_000) });
  await deliver();
  expect(post.mock.calls.map(([, { keepalive }]) => keepalive)).toEqual([true, false]);
});
