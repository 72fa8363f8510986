import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { runResets } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { away } from '#/platform/app-state/awayStandIn';
import { DESTINATION_EXISTS, DownloadError, files } from '#/platform/files';
import { CollectedContentDownloadsAtom } from '#/states/Collectables/downloadAtoms';
import { signIn } from '#/states/testing/signIn';
import { trackDownloads } from './trackDownloads';

jest.mock('#/api/oblune/oblune-client/ObluneClient', () => ({
  ObluneClient: {
    getTokens: () => ({ accessToken: 'old' }),
    tryRefreshToken: jest.fn(async () => ({ accessToken: 'new' })),
  },
}));

const download = jest.spyOn(files, 'download');
const remove = jest.spyOn(files, 'delete').mockResolvedValue();
const statusOf = (itemReleaseId: number) => trackDownloads.get({ itemReleaseId })?.status;
const settle = () => new Promise((resolve) => setTimeout(resolve));

async function run(itemReleaseId: number) {
  await trackDownloads.addDownload({ itemReleaseId });
  trackDownloads.fetchPending();
  await settle();
}

beforeEach(() => {
  jest.clearAllMocks();
  download.mockReset();
  AppAtomStore.set(CollectedContentDownloadsAtom, {});
  signIn(1, { id: 1 });
});

it.each([
  ['a file that arrives', () => download.mockResolvedValueOnce(''), 'COMPLETED'],
  [
    'a file that is there already',
    () => download.mockRejectedValueOnce(new DownloadError('There', DESTINATION_EXISTS)),
    'COMPLETED',
  ],
  ['a refusal', () => download.mockRejectedValueOnce(new DownloadError('No', undefined, 500)), undefined],
])('after %s', async (_case, answer, status) => {
  answer();
  await run(7);
  expect([statusOf(7), download.mock.calls.length]).toEqual([status, 1]);
});

it('goes on after the return when the app was left', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  download.mockRejectedValueOnce(new DownloadError('No network'));
  away.set(true);
  await trackDownloads.addDownload({ itemReleaseId: 7 });
  trackDownloads.fetchPending();
  await jest.advanceTimersByTimeAsync(5000);
  expect([statusOf(7), download.mock.calls.length]).toEqual(['IN_PROGRESS', 1]);
  away.set(false);
  download.mockResolvedValueOnce('');
  await jest.advanceTimersByTimeAsync(2000);
  jest.useRealTimers();
  expect(statusOf(7)).toBe('COMPLETED');
});

it('takes a fresh token once', async () => {
  const refused = new DownloadError('Expired', undefined, 401);
  download.mockRejectedValueOnce(refused).mockRejectedValueOnce(refused);
  await run(7);
  expect(download.mock.calls.map(([{ headers }]) => headers?.Authorization)).toEqual([
    'Bearer old',
    'Bearer new',
  ]);
  expect(ObluneClient.tryRefreshToken).toHaveBeenCalledTimes(1);
  expect(statusOf(7)).toBeUndefined();
});

it('asks for nothing more once its session has ended', async () => {
  download.mockImplementationOnce(async () => {
    await runResets('sign-out');
    throw new DownloadError('Expired', undefined, 401);
  });
  await run(7);
  expect(download).toHaveBeenCalledTimes(1);
});

it('leaves the next user nothing of a download that the last one began', async () => {
  let arrive = () => {};
  download.mockImplementationOnce(() => new Promise((resolve) => (arrive = () => resolve(''))));
  await run(7);
  expect(statusOf(7)).toBe('IN_PROGRESS');

  await runResets('sign-out');
  signIn(2, { id: 2 });
  arrive();
  await settle();
  expect(statusOf(7)).toBeUndefined();
  expect(remove).toHaveBeenCalled();
});

it('restarts the downloads that were running when the app closed', () => {
  const begun = { itemReleaseId: 7, progress: 0, status: 'IN_PROGRESS' as const };
  AppAtomStore.set(CollectedContentDownloadsAtom, { 7: begun });
  trackDownloads.resumeDownloads();
  expect(statusOf(7)).toBe('PENDING');
});
