import { serveInBatches } from './lists';
import { createWorld } from './world';

test('each person is served to the end of a list, then nothing once, then from the start', () => {
  const world = createWorld('');
  const next = (listener: string) => serveInBatches(world, listener, ['a', 'b', 'c'], 2);

  expect([next('feed 1'), next('feed 1')]).toEqual([['a', 'b'], ['c']]);
  expect(next('feed 2')).toEqual(['a', 'b']);
  expect([next('feed 1'), next('feed 1')]).toEqual([[], ['a', 'b']]);
});

test('a list that grows shorter while it is read still ends once and starts over', () => {
  const world = createWorld('');
  const next = (items: string[]) => serveInBatches(world, 'deck', items, 2);
  expect([next(['a', 'b', 'c']), next(['c']), next([]), next(['c'])]).toEqual([['a', 'b'], ['c'], [], ['c']]);
});
