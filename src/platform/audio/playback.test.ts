import { isProgressDue, readState } from './playback';

const facts = { hasTrack: true, isWanted: true, isReady: true, hasSounded: true };

it.each([
  ['none', { hasTrack: false }],
  ['paused', { isWanted: false, isReady: false }],
  ['playing', {}],
  ['loading', { isReady: false, hasSounded: false }],
  ['buffering', { isReady: false }],
])('is %s with %j', (state, other) => expect(readState({ ...facts, ...other })).toBe(state));

it('reports each second once, the first one that counts before two seconds are over', () => {
  const reports: number[] = [];
  for (let position = 0; position < 5; position += 0.25) {
    if (isProgressDue(reports.at(-1) ?? 0, position)) reports.push(position);
  }
  expect(reports).toEqual([0.5, 1.5, 2.5, 3.5, 4.5]);
  expect(isProgressDue(4.5, 4.4)).toBe(true);
});
