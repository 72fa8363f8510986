import { markBusy } from '#/core/busy';
import { withSystemScreen } from '#/platform/systemScreen';
import { applyPendingUpdate } from './applyPendingUpdate';
import { startUpdate } from './startUpdate';

jest.mock('./startUpdate', () => ({ startUpdate: jest.fn() }));

const restarts = async () => {
  jest.mocked(startUpdate).mockClear();
  await applyPendingUpdate();
  return jest.mocked(startUpdate).mock.calls.length === 1;
};

test('a restart waits for music, uploads and the system’s own screens', async () => {
  jest.useFakeTimers();
  const endMusic = markBusy('music');
  const endUpload = markBusy('upload');
  expect(await restarts()).toBe(false);
  endMusic();
  expect(await restarts()).toBe(false);
  endUpload();
  expect(await restarts()).toBe(true);

  let close = () => {};
  const picking = withSystemScreen(() => new Promise<void>((resolve) => (close = resolve)));
  expect(await restarts()).toBe(false);
  close();
  await picking;
  // A share sheet has answered before the app leaves the foreground for it.
  expect(await restarts()).toBe(false);
  jest.runAllTimers();
  expect(await restarts()).toBe(true);
});
