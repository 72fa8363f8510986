import { createBlurToastTimer } from './blurToastTimer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [
    'a repeat keeps the pending hide',
    [
      [0, 1500],
      [1000, 3000],
    ],
    [1500],
  ],
  [
    'a later request replaces it',
    [
      [0, 5000],
      [2000, 1500],
    ],
    [3500],
  ],
  [
    'a repeat after the hide starts one of its own',
    [
      [0, 500],
      [1000, 2000],
    ],
    [500, 3000],
  ],
])('%s', (_case, requests, hides) => {
  const start = Date.now();
  const hidden: number[] = [];
  const timer = createBlurToastTimer(() => hidden.push(Date.now() - start));

  for (const [at = 0, delay = 0] of requests) setTimeout(() => timer.request(delay), at);
  jest.advanceTimersByTime(10_000);
  expect(hidden).toEqual(hides);
});
