import type { videoTools as androidTools } from './index';

/** Ends an encoding; one that is cancelled never ends by itself. */
const phone = { finish: [] as ((copy: string) => void)[], deleted: [] as string[] };

jest.mock('react-native-compressor', () => ({
  Video: {
    compress: () => new Promise((resolve) => phone.finish.push(resolve)),
    cancelCompression() {},
  },
}));
jest.mock('#/platform/files', () => ({ files: { delete: async (uri: string) => phone.deleted.push(uri) } }));

const { videoTools } = jest.requireActual<{ videoTools: typeof androidTools }>('./index.ts');
const SETTINGS = { maxSize: 1920, bitrate: 1 };

test('an encoder that never answers once it is stopped holds up no other video', async () => {
  jest.useFakeTimers();
  const work = new AbortController();
  const first = videoTools.compress('first', { ...SETTINGS, signal: work.signal });
  const second = videoTools.compress('second', SETTINGS);
  first.catch(() => {});
  await jest.advanceTimersByTimeAsync(0);
  work.abort();
  await jest.advanceTimersByTimeAsync(5000);
  await expect(first).rejects.toThrow('cancelled');

  phone.finish[0]!('late copy');
  phone.finish[1]!('copy');
  await expect(second).resolves.toBe('copy');
  expect(phone.deleted).toEqual(['late copy']);
});
