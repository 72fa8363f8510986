import { mapErrorEvent } from './errorEvents';

const event = (message: string, source = 'console', stacktrace = '') => ({ message, source, stacktrace });

test.each([
  [event('true'), true],
  [event('true', 'source'), false],
  [event('it is true'), false],
  [event('IllegalArgumentException: Layout: -12 < 0', 'source'), true],
  [event('Network Error'), true],
  [event('Network Error', 'source'), false],
  [event('Uncaught (in promise, id: 3)\nTypeError: Network request failed'), true],
  [event("Error while sending message: can't use a channel after client.disconnect() was called"), true],
  [event("The screen 'Share' was removed natively but didn't get removed from JS state. This"), true],
  [event('Failed', 'network', 'GET https://rt.ads.oblune.test/v1'), true],
  [event('Failed', 'network', 'GET https://ads.oblune.test'), true],
  [event('Failed', 'network', 'GET https://myads.oblune.test/v1'), false],
  [event('Failed', 'network', 'GET https://ads.oblune.test.evil.test/v1'), false],
])('%j is dropped: %s', (errorEvent, isDropped) => {
  expect(mapErrorEvent(errorEvent) === null).toBe(isDropped);
});

test('a stack trace names the bundle as the source maps do', () => {
  const stacktrace = [
    'Error: Broken (at first)',
    'at play (http://127.0.0.1:8081/index.bundle?dev=(a):10:20)',
    'at native code',
  ].join('\n');
  expect(mapErrorEvent(event('Broken', 'source', stacktrace))?.stacktrace).toBe(
    ['Error: Broken (at first)', 'at play (index.android.bundle:10:20)', 'at native code'].join('\n'),
  );
});
