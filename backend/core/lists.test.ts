import { serveInBatches } from './lists';
import { createWorld } from './world';

test('each person is served to the end of a list that may change, then from the start, and never nothing', () => {
  const world = createWorld('');
  const next = (listener: string, items = 'abc') =>
    serveInBatches(
      world,
      listener,
      [...items].map((id) => ({ id })),
      2,
    )
      .map(({ id }) => id)
      .join('');

  expect([next('feed 1'), next('feed 1')]).toEqual(['ab', 'c']);
  expect(next('feed 2')).toBe('ab');
  expect([next('feed 1'), next('feed 1', 'dabc'), next('feed 1', 'bc')]).toEqual(['ab', 'dc', 'bc']);
  expect(next('feed 1', '')).toBe('');
});
