import { inTime } from './inTime';

test('what belongs to something that has ended before is aborted at once', async () => {
  const isAborted = async (signal: AbortSignal) => signal.aborted;
  expect(await inTime(1000, isAborted, AbortSignal.abort())).toBe(true);
});
