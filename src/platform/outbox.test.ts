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
  const outbox = createOutbox<object>(() => ({ url: 'https://sink.test' }));
  post.mockRejectedValueOnce(new TypeError('Network request failed'));
  outbox.add({ id: 1 });
  await deliver();
  outbox.add({ id: 2 });
  await deliver();
  expect(bodies()).toEqual([[{ id: 1 }], [{ id: 1 }, { id: 2 }]]);
});

test('an entry that can’t be serialised holds nothing back', async () => {
  const outbox = createOutbox<object>(() => ({ url: 'https://sink.test' }));
  const cycle: Record<string, unknown> = { deep: {} };
  cycle.self = cycle;
  outbox.add({ message: 'broken', attributes: cycle });
  outbox.add({ id: 2 });
  await deliver();
  expect(bodies()).toEqual([[{ message: 'broken' }, { id: 2 }]]);
});

test('a batch too large for keepalive is sent as an ordinary request', async () => {
  const outbox = createOutbox<object>(() => ({ url: 'https://sink.test' }));
  outbox.add({ text: 'x'.repeat(100) });
  await deliver();
  outbox.add({ text: 'x'.repeat(70_000) });
  await deliver();
  expect(post.mock.calls.map(([, { keepalive }]) => keepalive)).toEqual([true, false]);
});

test('a service that limits requests is left alone for as long as it asks', async () => {
  const outbox = createOutbox<object>(() => ({ url: 'https://sink.test' }));
  post.mockResolvedValueOnce({ status: 429, headers: new Headers({ 'Retry-After': '5' }) });
  outbox.add({ id: 1 });
  await deliver();
  outbox.add({ id: 2 });
  await jest.advanceTimersByTimeAsync(3000);
  expect(post).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(2000);
  expect(bodies()[1]).toEqual([{ id: 1 }, { id: 2 }]);
});

test('a batch that is too large is split, and only a record that is too large by itself is lost', async () => {
  const arrived: number[] = [];
  post.mockImplementation(async (_url, { body }) => {
    const ids = JSON.parse(body).map(({ id }: { id: number }) => id);
    if (ids.length > 2 || ids.includes(3)) return { status: 413 };
    arrived.push(...ids);
    return { status: 200 };
  });
  const outbox = createOutbox<object>(() => ({ url: 'https://sink.test' }));
  [1, 2, 3, 4, 5].forEach((id) => outbox.add({ id }));
  await jest.advanceTimersByTimeAsync(10_000);
  expect(arrived).toEqual([1, 2, 4, 5]);
});

test('what was recorded before the address was known goes out once it is', async () => {
  let url = '';
  const outbox = createOutbox<object>(() => (url ? { url } : null));
  outbox.add({ id: 1 });
  await deliver();
  url = 'https://sink.test';
  outbox.open();
  await deliver();
  expect(bodies()).toEqual([[{ id: 1 }]]);
});

test('what has to arrive outlives the app, until it has been delivered', async () => {
  const start = () =>
    createOutbox<{ id: number }>(() => ({ url: 'https://sink.test' }), {
      id: 'Sink',
      mustArrive: ({ id }) => id === 2,
    });
  post.mockRejectedValueOnce(new TypeError('Network request failed'));
  const first = start();
  [1, 2].forEach((id) => first.add({ id }));
  await deliver();

  start().open();
  await deliver();
  start().open();
  await deliver();
  expect(bodies()).toEqual([[{ id: 1 }, { id: 2 }], [{ id: 2 }]]);
});
