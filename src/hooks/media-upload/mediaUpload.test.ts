import { AxiosError, CanceledError, type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { createUploadProgressHandler, S3Client } from '#/api/storage/S3Client';
import { LoggerService } from '#/core/logger/LoggerService';
import { endCurrentSession } from '#/core/session/currentSession';
import { away } from '#/platform/app-state/awayStandIn';
import { files } from '#/platform/files';
import { network } from '#/platform/network';
import { withSystemScreen } from '#/platform/systemScreen';
import { createMediaUpload } from './mediaUpload';

const SIGNED = {
  url: 'https://store',
  acceleratedUrl: 'https://fast',
  fields: { key: 'a.jpg', policy: 'secret', tag: null },
};
const picture = { file: { path: 'blob:a' }, type: 'Profile' } as const;
const video = { file: { uri: 'blob:v' }, mimeType: 'video/mp4', type: 'Profile' } as const;

interface Answer {
  status: number;
  body?: string;
}

const posts: InternalAxiosRequestConfig[] = [];
let storage: () => Answer | Promise<Answer>;

const answerWith = (
  client: AxiosInstance,
  answer: (config: InternalAxiosRequestConfig) => Answer | Promise<Answer>,
) => {
  client.defaults.adapter = async (config) => {
    const { status, body } = await answer(config);
    const response = { status, statusText: '', data: body, headers: {}, config };
    if (status >= 300) throw new AxiosError('Refused', undefined, config, {}, response);
    return response;
  };
};

beforeEach(() => {
  posts.length = 0;
  ObluneClient.storeAccessTokens({ accessToken: 'token', refreshToken: 'refresh' });
  answerWith(ObluneClient.client, () => ({
    status: 200,
    body: JSON.stringify({ data: { userPreSignedAsset: SIGNED } }),
  }));
  answerWith(S3Client.client, (config) => {
    posts.push(config);
    return storage();
  });
  jest
    .spyOn(files, 'appendTo')
    .mockImplementation(async (form, field, { name }) => form.append(field, name!));
});

it('posts the signed fields before the file, to the faster address, and names the plain one', async () => {
  storage = () => ({ status: 204 });

  await expect(createMediaUpload().uploadUserAsset(picture, 'image/jpeg')).resolves.toBe(
    'https://store/a.jpg',
  );

  expect(posts[0]).toMatchObject({ url: 'https://fast', timeout: 0 });
  expect([...(posts[0]!.data as FormData).entries()]).toEqual([
    ['key', 'a.jpg'],
    ['policy', 'secret'],
    ['tag', ''],
    ['Content-Type', 'image/jpeg'],
    ['file', 'a.jpg'],
  ]);
});

it('tries a picture three times, then gives up without revealing the signature', async () => {
  const logged = jest.spyOn(LoggerService, 'error');
  storage = () => ({ status: 403, body: 'AccessDenied' });
  jest.useFakeTimers();

  const upload = createMediaUpload().uploadUserAsset(picture);
  await jest.advanceTimersByTimeAsync(1_499);
  expect(posts).toHaveLength(2);
  await jest.advanceTimersByTimeAsync(1);
  jest.useRealTimers();

  await expect(upload).resolves.toBeUndefined();
  expect(posts).toHaveLength(3);
  expect(JSON.stringify(logged.mock.calls)).not.toContain('secret');
});

it.each([
  [{ status: 201 }, { code: 'UnSuccessful', context: ['201'] }],
  [{ status: 400, body: '<Code>EntityTooLarge</Code>' }, { code: 'TooLarge' }],
  [{ status: 403, body: '<Code>AccessDenied</Code>' }, { code: 'RequestError' }],
  [new CanceledError(), { code: 'Cancelled', context: [] }],
  [new Error('No file'), { code: 'UnknownError', context: ['Error: No file'] }],
])('types the failure of %o', async (answer, failure) => {
  storage = () => {
    if (answer instanceof Error) throw answer;
    return answer;
  };
  const upload = S3Client.uploadPreSigned({ url: 'u', fileUri: 'f', contentType: 'image', fields: {} });
  await expect(upload).rejects.toMatchObject(failure);
});

it('uploads one video at a time', async () => {
  storage = () => ({ status: 200 });
  const { uploadVideoAsset, cancelVideoUpload } = createMediaUpload();

  const [first, second] = [uploadVideoAsset(video), uploadVideoAsset(video)];
  await expect(first).resolves.toEqual({ status: 'cancelled' });
  await expect(second).resolves.toEqual({ status: 'success', assetUrl: 'https://store/a.jpg' });
  expect(posts).toHaveLength(1);

  const third = uploadVideoAsset(video);
  cancelVideoUpload();
  await expect(third).resolves.toEqual({ status: 'cancelled' });

  storage = () => ({ status: 500 });
  await expect(uploadVideoAsset(video)).resolves.toEqual({ status: 'failed' });
});

const stall = () =>
  new Promise<never>((_resolve, reject) => {
    posts.at(-1)!.signal?.addEventListener?.('abort', () => reject(new CanceledError()));
  });

it.each(['video', 'picture'])('goes on with a %s after the return, with a new signature', async (kind) => {
  let signatures = 0;
  answerWith(ObluneClient.client, () => {
    const userPreSignedAsset = { ...SIGNED, fields: { key: `${++signatures}.jpg` } };
    return { status: 200, body: JSON.stringify({ data: { userPreSignedAsset } }) };
  });
  jest.useFakeTimers();
  storage = () => (away.current() ? stall() : { status: 200 });
  const { uploadVideoAsset, uploadUserAsset } = createMediaUpload();
  away.set(true);
  const upload = kind === 'video' ? uploadVideoAsset(video) : uploadUserAsset(picture);
  await jest.advanceTimersByTimeAsync(60_000);
  const lateNetwork = jest.spyOn(network, 'current');
  lateNetwork.mockReturnValue({ isConnected: false, isInternetReachable: false });
  away.set(false);
  await jest.advanceTimersByTimeAsync(4000);
  expect(posts).toHaveLength(1);
  lateNetwork.mockRestore();
  await jest.advanceTimersByTimeAsync(2000);
  jest.useRealTimers();
  const address = 'https://store/2.jpg';
  await expect(upload).resolves.toEqual(
    kind === 'video' ? { status: 'success', assetUrl: address } : address,
  );
});

it('does not upload a picture after the return for whoever has signed in by then', async () => {
  jest.useFakeTimers();
  storage = stall;
  away.set(true);
  const upload = createMediaUpload().uploadUserAsset(picture);
  await jest.advanceTimersByTimeAsync(60_000);
  endCurrentSession();
  away.set(false);
  await jest.advanceTimersByTimeAsync(2000);
  jest.useRealTimers();
  await expect(upload).resolves.toBeUndefined();
  expect(posts).toHaveLength(1);
});

it('gives up a video at once that is cancelled while Wi-Fi comes back', async () => {
  const lateNetwork = jest.spyOn(network, 'current');
  lateNetwork.mockReturnValue({ isConnected: false, isInternetReachable: false });
  jest.useFakeTimers();
  storage = () => ({ status: 500 });
  away.set(true);
  const { uploadVideoAsset, cancelVideoUpload } = createMediaUpload();
  const settled = jest.fn();
  void uploadVideoAsset(video).then(settled);
  await jest.advanceTimersByTimeAsync(1000);
  away.set(false);
  await jest.advanceTimersByTimeAsync(3000);
  cancelVideoUpload();
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
  lateNetwork.mockRestore();
  expect(settled).toHaveBeenCalledWith({ status: 'cancelled' });
});

it('does not try twice as long because a picture was just picked', async () => {
  storage = () => ({ status: 500 });
  jest.useFakeTimers();
  away.set(true);
  const upload = withSystemScreen(async () => {}).then(() => createMediaUpload().uploadUserAsset(picture));
  await jest.advanceTimersByTimeAsync(1);
  away.set(false);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  await expect(upload).resolves.toBeUndefined();
  expect(posts).toHaveLength(3);
});

it('gives up stalled uploads, and counts them as failed', async () => {
  jest.useFakeTimers();
  storage = stall;
  const { uploadVideoAsset, uploadUserAsset } = createMediaUpload();
  const ofVideo = uploadVideoAsset(video);
  const ofPicture = uploadUserAsset(picture);
  await jest.advanceTimersByTimeAsync(20_000);
  jest.useRealTimers();
  await expect(ofVideo).resolves.toEqual({ status: 'failed' });
  await expect(ofPicture).resolves.toBeUndefined();
});

it('reports each whole percent once', () => {
  const heard: number[] = [];
  const report = createUploadProgressHandler((fraction) => heard.push(fraction));
  [4, 9, 12, 2000].forEach((loaded) => report({ loaded, total: 1000 }));
  report({ loaded: 5 });
  expect(heard).toEqual([0.004, 0.012, 1]);
});
