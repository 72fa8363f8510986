import { onlineManager } from '@tanstack/react-query';

import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { queryClient } from '#/core/query/queryClient';
import { GetRecommendedFeedPostsKey } from '#/core/query/queryKeys';
import { runResets } from '#/core/resets/sessionResets';
import {
  isPostedAgain,
  keepPost,
  useReturnedPost,
  type FeedPostSubmitState,
} from '#/hooks/feed/useFeedPostSubmit';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { createMediaUpload, type VideoUploadOutcome } from '#/hooks/media-upload/mediaUpload';
import { openOverTabs } from '#/navigation/openOverTabs';
import { appInfo } from '#/platform/app-info';
import { files } from '#/platform/files';
import { draftOf } from '#/services/changes/draftOf';
import { confirmAgain } from '#/services/changes/confirmAgain';
import { keptOf } from '#/services/changes/kept';
import { signIn } from '#/states/testing/signIn';
import type { FeedPostRequest } from '#/transformers/feed/types';
import { createFeedPostQueue } from './createFeedPostQueue';

jest.mock('#/hooks/media-upload/mediaUpload', () => ({ createMediaUpload: jest.fn() }));
jest.mock('#/services/toast/systemToasts');
jest.mock('#/services/changes/waitToSendAgain');
jest.mock('#/services/changes/confirmAgain', () => ({ confirmAgain: jest.fn() }));
jest.mock('#/navigation/openOverTabs', () => ({ openOverTabs: jest.fn() }));
jest.mock('#/platform/files', () => ({
  files: { delete: jest.fn(async () => {}), exists: async (uri: string) => uri !== 'lost.mp4' },
}));
jest.mock('expo-crypto', () => {
  let count = 0;
  return { randomUUID: () => `random-${++count}` };
});
jest.mock('expo-asset', () => ({ Asset: { fromModule: () => ({ localUri: null, uri: 'muted.mp3' }) } }));

type Settle = (outcome: VideoUploadOutcome) => void;
const uploads: { uri: string; settle: Settle }[] = [];
let sent: { text: string; profileId: number; videos?: string[] }[] = [];
let isRefusing = false;
let state: FeedPostSubmitState;

jest.mocked(createMediaUpload).mockReturnValue({
  uploadUserAsset: jest.fn(),
  uploadVideoAsset: ({ file }) =>
    new Promise((settle) => {
      uploads.push({ uri: file.uri, settle });
    }),
  cancelVideoUpload: () => uploads.at(-1)?.settle({ status: 'cancelled' }),
});
const requestIds: unknown[] = [];
/** Of posts that have been deleted since they were made. */
const deletedIds = new Set<unknown>();
let beforeAnswer: (() => Promise<void>) | undefined;
/** Nobody knows whether the post was made. */
const breakDown = async () => {
  throw new Error('Network Error');
};
jest.spyOn(ObluneClient, 'graphqlPrivate').mockImplementation((_document, variables, options) => async () => {
  requestIds.push(options?.headers?.['Idempotency-Key']);
  const { input } = variables as unknown as { input: (typeof sent)[number] };
  sent.push(input);
  if (isRefusing) throw new ObluneHttpError({ message: 'Refused' });
  await beforeAnswer?.();
  if (deletedIds.has(requestIds.at(-1))) return { createFeedPost: { post: null } } as never;
  const author = { id: input.profileId, handle: 'me', statistics: null };
  const counts = { likeCount: 0, replyCount: 0 };
  const saved = { ...input, ...counts, feedPostId: 100 + sent.length, author, photos: [], videos: [] };
  return { createFeedPost: { post: saved } } as never;
});

const signInAs = (id: number, userId = id) => signIn(userId, { id, handle: 'me' });
const post = (text: string, video?: string): FeedPostRequest => ({
  form: 'new post',
  input: { text, postType: 'POST' },
  video: video ? { uri: video, posterUrl: null } : undefined,
});
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));
const forYou = () =>
  queryClient.getQueryData<{ pages: { text: string }[][] }>(GetRecommendedFeedPostsKey)!.pages[0]!;

const queue = createFeedPostQueue((next) => {
  state = next;
});

const submit = (request: FeedPostRequest) => queue.submit(request, keepPost(request));

beforeEach(() => {
  jest.mocked(files.delete).mockClear();
  sent = [];
  uploads.length = 0;
  isRefusing = false;
  beforeAnswer = undefined;
  signInAs(7);
  queryClient.setQueryData(GetRecommendedFeedPostsKey, { pages: [[]], pageParams: [0] });
});

afterEach(() => {
  // What has come back outlives the session.
  visitForm();
  return runResets('sign-out');
});

it('uploads one video after the other and saves each under the profile that wrote it', async () => {
  submit(post('one', 'a.mp4'));
  submit(post('two', 'b.mp4'));
  signInAs(8, 7);
  expect(uploads.map(({ uri }) => uri)).toEqual(['a.mp4']);
  uploads[0]!.settle({ status: 'success', assetUrl: 'A' });
  await settled();
  uploads[1]!.settle({ status: 'success', assetUrl: 'B' });
  await settled();
  expect(sent).toMatchObject([
    { text: 'one', profileId: 7, videos: ['A'] },
    { text: 'two', profileId: 7, videos: ['B'] },
  ]);
  expect(forYou().map(({ text }) => text)).toEqual(['two', 'one']);
  expect(state.uploadStatus).toBe('idle');
});

it('keeps what was refused, takes it out of the feed, and uploads its video only once', async () => {
  isRefusing = true;
  submit(post('again', 'a.mp4'));
  uploads[0]!.settle({ status: 'success', assetUrl: 'A' });
  await settled();
  expect(forYou()).toEqual([]);
  expect(state).toMatchObject({ uploadStatus: 'failed', isVideoFailed: true });

  isRefusing = false;
  queue.retry();
  queue.retry();
  await settled();
  expect([sent.length, uploads.length, forYou().length, state.uploadStatus]).toEqual([2, 1, 1, 'idle']);
});

/** Opens the form, and closes it. Returns what it held. */
function visitForm() {
  const { result, unmount } = renderAppHook(() => useReturnedPost('new post'));
  const [text, back] = [draftOf('new post').read(), result.current];
  draftOf('new post').write('');
  unmount();
  return { text, post: back };
}

it('what is given up goes back to its form, one after the other, and stays the same post while it is unchanged', async () => {
  requestIds.length = 0;
  isRefusing = true;
  const [first, second] = [post('first', 'a.mp4'), post('second')];
  for (const request of [first, second]) {
    submit(request);
    uploads[0]!.settle({ status: 'success', assetUrl: 'A' });
    await settled();
  }
  queue.dismiss();
  queue.dismiss();
  for (const request of [post('first'), post('first, changed')]) {
    submit(request);
    await settled();
  }
  const [, , unchanged, changed] = requestIds;
  expect([requestIds.indexOf(unchanged), requestIds.indexOf(changed), state.uploadStatus]).toEqual([
    0,
    3,
    'failed',
  ]);
  expect([visitForm(), visitForm(), visitForm()]).toEqual([
    { text: 'first', post: first },
    { text: 'second', post: second },
    { text: '', post: undefined },
  ]);
});

it('what is given up waits while the next post is being written', async () => {
  isRefusing = true;
  submit(post('refused'));
  await settled();
  draftOf('new post').write('half written');
  queue.dismiss();
  expect([visitForm().text, visitForm().text]).toEqual(['half written', 'refused']);
});

it('a failed upload gives way to a post without a video, and is retried', async () => {
  submit(post('film', 'a.mp4'));
  submit(post('words'));
  uploads[0]!.settle({ status: 'failed' });
  await settled();
  expect([sent.map(({ text }) => text), state.uploadStatus]).toEqual([['words'], 'failed']);
  queue.retry();
  uploads[1]!.settle({ status: 'success', assetUrl: 'A' });
  await settled();
  expect(sent.map(({ text }) => text)).toEqual(['words', 'film']);
});

it.each([
  ['is over', 'expiry', { kept: 2, deleted: 0, uploadStatus: 'idle' }],
  ['was ended by its owner', 'sign-out', { kept: 0, deleted: 2, uploadStatus: 'idle' }],
  ['goes on with another backend', 'host-switch', { kept: 2, deleted: 0, uploadStatus: 'uploading' }],
] as const)('when the session %s, posts are left to whoever wrote them', async (_case, reason, then) => {
  submit(post('one', 'a.mp4'));
  submit(post('two', 'b.mp4'));
  await runResets(reason);
  await settled();
  const deleted = jest.mocked(files.delete).mock.calls.length;
  expect({ kept: keptOf('post').length, deleted, uploadStatus: state.uploadStatus }).toEqual(then);
  expect(sent).toEqual([]);
});

it('a video that has arrived isn’t sent again after a restart', async () => {
  isRefusing = true;
  submit(post('film', 'a.mp4'));
  uploads[0]!.settle({ status: 'success', assetUrl: 'A' });
  await settled();
  await createFeedPostQueue(() => {}).restore();
  await settled();
  expect([uploads.length, sent.map(({ videos }) => videos)]).toEqual([1, [['A'], ['A']]]);
});

it('after a restart, posts go once more by themselves under the same ids, for whoever wrote them', async () => {
  const restartAs = async (id: number) => {
    signInAs(id);
    const restarted = createFeedPostQueue((next) => {
      state = next;
    });
    await restarted.restore();
    await settled();
    return restarted;
  };
  isRefusing = true;
  requestIds.length = 0;
  submit(post('words'));
  submit(post('lost film', 'lost.mp4'));
  await settled();

  await restartAs(8);
  expect([sent.length, state.uploadStatus]).toEqual([1, 'idle']);
  await restartAs(7);
  expect([sent.length, state.uploadStatus]).toEqual([2, 'failed']);
  isRefusing = false;
  const last = await restartAs(7);
  expect(sent.map(({ text }) => text)).toEqual(['words', 'words', 'words']);
  expect(new Set(requestIds).size).toBe(1);

  expect(state).toMatchObject({ uploadStatus: 'failed', isVideoFailed: true });
  last.retry();
  expect([visitForm().text, keptOf('post'), state.uploadStatus]).toEqual(['lost film', [], 'idle']);
  expect(openOverTabs).toHaveBeenCalledTimes(1);
});

describe('where the backend doesn’t know a post that comes again', () => {
  let setting: jest.ReplaceProperty<boolean>;
  beforeEach(() => {
    setting = jest.replaceProperty(appInfo.extra, 'repeatsChanges', false);
  });
  afterEach(() => setting.restore());

  const giveUpAndPostAgain = () => {
    queue.dismiss();
    keepPost(post('words'));
  };

  it.each([
    ['one that may have arrived waits for a press', 'unclear', () => {}, [1, 'failed']],
    ['so does one that has been in its form since', 'unclear', giveUpAndPostAgain, [1, 'failed']],
    ['one that was refused goes out', 'refused', () => {}, [2, 'idle']],
    ['one that met no connection goes out', 'offline', () => {}, [2, 'idle']],
  ])('after a restart, %s', async (_case, failure, meanwhile, then) => {
    isRefusing = failure === 'refused';
    beforeAnswer = breakDown;
    onlineManager.setOnline(failure !== 'offline');
    submit(post('words'));
    await settled();
    expect(state).toMatchObject({ uploadStatus: 'failed', mayBePosted: failure === 'unclear' });
    meanwhile();
    isRefusing = false;
    beforeAnswer = undefined;
    onlineManager.setOnline(true);
    await createFeedPostQueue((next) => {
      state = next;
    }).restore();
    await settled();
    expect([sent.length, state.uploadStatus]).toEqual(then);
  });

  it('a video that has to be chosen anew makes another post, about which is asked as well', async () => {
    beforeAnswer = breakDown;
    const film = post('film', 'a.mp4');
    submit(film);
    uploads[0]!.settle({ status: 'success', assetUrl: 'A' });
    await settled();
    const id = keptOf('post')[0]?.id;
    // Also while it still waits.
    expect(isPostedAgain(film)).toBe(true);
    queue.dismiss();
    expect([isPostedAgain(film), isPostedAgain(post('other')), keepPost(film) === id]).toEqual([
      true,
      false,
      false,
    ]);
  });

  it('whoever retries what may have arrived is asked once for all of it', async () => {
    beforeAnswer = breakDown;
    submit(post('one'));
    submit(post('two'));
    await settled();
    beforeAnswer = undefined;
    for (const [isWanted, then] of [
      [false, [2, 'failed']],
      [true, [4, 'idle']],
    ] as const) {
      jest.mocked(confirmAgain).mockReset().mockResolvedValue(isWanted);
      await queue.retry();
      await settled();
      expect(confirmAgain).toHaveBeenCalledTimes(1);
      expect([sent.length, state.uploadStatus]).toEqual(then);
    }
  });
});

describe('a post whose answer was lost, and which was deleted since,', () => {
  const gone = post('gone');
  const restart = () => void createFeedPostQueue(() => {}).restore();
  const texts = () => forYou().map(({ text }) => text);

  beforeEach(async () => {
    beforeAnswer = breakDown;
    submit(gone);
    await settled();
    beforeAnswer = undefined;
    deletedIds.add(requestIds.at(-1));
    requestIds.length = 0;
  });
  it.each([
    ['is made anew by a press', () => queue.retry(), ['gone']],
    [
      'is made anew, and once, when its text is posted again by a double tap',
      () => {
        queue.dismiss();
        submit(gone);
        submit(gone);
      },
      ['gone'],
    ],
    ['stays deleted after a restart', restart, []],
  ])('%s', async (_case, sendAgain, shown) => {
    sendAgain();
    expect(texts()).toEqual(shown);
    await settled();
    expect({ shown: texts(), kept: keptOf('post') }).toEqual({ shown, kept: [] });
    expect(requestIds.map((id) => deletedIds.has(id))).toEqual([true, ...shown.map(() => false)]);
  });

  it('is made anew once when that answer is lost as well', async () => {
    beforeAnswer = async () => {
      if (requestIds.length === 2) throw new Error('Network Error');
    };
    void queue.retry();
    await settled();
    expect([texts(), new Set(requestIds).size]).toEqual([['gone'], 2]);
  });

  it('may only have been read back without itself, if it goes out for the first time', async () => {
    const answerNothing = jest.spyOn(deletedIds, 'has').mockReturnValue(true);
    queue.dismiss();
    submit(post('new'));
    await settled();
    answerNothing.mockRestore();
    expect([requestIds.length, texts()]).toEqual([1, ['new']]);
  });

  it('stays its author’s when somebody else has signed in before the answer', async () => {
    beforeAnswer = async () => {
      await runResets('expiry');
      signInAs(8);
    };
    queue.retry();
    await settled();
    expect([requestIds.length, keptOf('post', 7).length, keptOf('post', 8).length]).toEqual([1, 1, 0]);
  });
});
