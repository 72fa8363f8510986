import { formatTimeLeft } from './formatTimeLeft';

test.each([
  [0, '00:00:00'],
  [59.9, '00:00:59'],
  [3599.5, '00:59:59'],
  [90_061, '25:01:01'],
  [360_000, '100:00:00'],
])('%d seconds read %s', (seconds, text) => expect(formatTimeLeft(seconds)).toBe(text));
