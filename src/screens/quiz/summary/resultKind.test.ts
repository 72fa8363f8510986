import { judgeResult } from './resultKind';

const best = { score: 7, timeSpentMilliseconds: 40_000 };

it.each([
  [3, 90_000, null, 'newRecord'],
  [10, 9000, undefined, 'unknown'],
  [8, 90_000, best, 'newRecord'],
  [6, 10_000, best, 'default'],
  [7, 39_999, best, 'newRecord'],
  [7, 40_000, best, 'closeToRecord'],
  [7, 45_000, best, 'closeToRecord'],
  [7, 45_001, best, 'default'],
])('%d right in %d ms after %o is %s', (score, timeSpentMilliseconds, before, kind) => {
  expect(judgeResult({ score, timeSpentMilliseconds }, before)).toBe(kind);
});
