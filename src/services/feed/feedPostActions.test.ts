import { GetMusicFeedPostDocument, LikeFeedPostReplyDocument } from '#/api/oblune/graphql/generated';
import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import type { MusicFeedPostReply } from '#/transformers/feed/types';
import { recountFeedPost, toggleFeedPostLike, toggleFeedPostReplyLike } from './feedPostActions';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/states/User/userAtoms', () => ({ ActiveProfileIdAtom: {} }));

const KEY = operationKey('GetMusicFeedPost', { feedPostId: 1 });

const signIn = () =>
  jest
    .spyOn(AppAtomStore, 'get')
    .mockImplementation((atom) => (atom === ActiveProfileIdAtom ? 7 : undefined));

test('a liked reply shows it in its thread, on its own screen and on its author’s profile', async () => {
  signIn();
  const reply = { feedPostId: 1, feedPostReplyId: 2, isLiked: false, likeCount: 3 } as MusicFeedPostReply;
  const keys = [
    ['GetMusicFeedPostReplies', { feedPostId: 1, take: 20 }],
    operationKey('GetMusicFeedPostReply', { feedPostReplyId: 2 }),
    ['GetProfileFeedPostReplies', { authorProfileId: 5 }],
  ];
  queryClient.setQueryData(keys[0]!, { pages: [[reply]], pageParams: [0] });
  queryClient.setQueryData(keys[1]!, { feedPostReply: reply });
  queryClient.setQueryData(keys[2]!, { pages: [[{ reply }]], pageParams: [0] });
  const send = jest.fn(async () => {});
  jest.mocked(obluneFetch).mockReturnValueOnce(send);

  toggleFeedPostReplyLike(reply);
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(send).toHaveBeenCalledTimes(1);
  const variables = { input: { profileId: 7, feedPostId: 1, feedPostReplyId: 2 } };
  expect(obluneFetch).toHaveBeenCalledWith(LikeFeedPostReplyDocument, variables, expect.anything());
  for (const key of keys) {
    expect(JSON.stringify(queryClient.getQueryData(key))).toContain('"isLiked":true,"likeCount":4');
  }
});

test.each([
  { name: 'a like', answers: [false], isLiked: false },
  { name: 'the first of three taps', answers: [false, true, true], isLiked: true },
  { name: 'the last of two taps', answers: [true, false], isLiked: true },
  { name: 'every tap', answers: [false, false], isLiked: false },
])('when $name is refused, the heart shows what the backend has', async ({ answers, isLiked }) => {
  signIn();
  queryClient.setQueryData(KEY, { feedPost: { feedPostId: 1, isLiked: false, likeCount: 3 } });
  const left = [...answers];
  jest.mocked(obluneFetch).mockImplementation((document) => async () => {
    const isAccepted = document !== GetMusicFeedPostDocument && left.shift();
    if (!isAccepted) throw new ObluneHttpError({ message: 'refused' });
  });
  answers.forEach((_, place) => toggleFeedPostLike({ feedPostId: 1, isLiked: place % 2 === 1 }));
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(queryClient.getQueryData(KEY)).toMatchObject({
    feedPost: { isLiked, likeCount: isLiked ? 4 : 3 },
  });
});

test('a post that is refused is asked for once, and what was read of it before changes no list', async () => {
  const list = ['GetItemPosts', 1];
  const pages = [[{ feedPostId: 1, likeCount: 5 }]];
  queryClient.setQueryData(KEY, { feedPost: { feedPostId: 1, likeCount: 3 } });
  queryClient.setQueryData(list, { pages, pageParams: [0] });
  const read = jest.fn(() => Promise.reject(new ObluneHttpError({ message: 'deleted' })));
  jest.mocked(obluneFetch).mockReturnValueOnce(read);
  await recountFeedPost(1);
  expect(read).toHaveBeenCalledTimes(1);
  expect(queryClient.getQueryData(list)).toMatchObject({ pages });
});

test('a post that is read again tells its lists, and keeps the backend’s record, as the covers of its poll', async () => {
  const list = ['GetItemPosts', 1];
  const songs = [{ feedSongId: 1, pictureUrl: 'cover', votes: 3 }];
  const feedPost = {
    feedPostId: 1,
    text: '',
    likeCount: 4,
    replyCount: 0,
    author: { id: 5 },
    poll: { songs },
  };
  queryClient.setQueryData(KEY, { feedPost: { ...feedPost, likeCount: 3 } });
  queryClient.setQueryData(list, { pages: [[{ feedPostId: 1, likeCount: 3 }]], pageParams: [0] });
  jest.mocked(obluneFetch).mockReturnValueOnce(async () => ({ feedPost }));
  await recountFeedPost(1);
  expect(queryClient.getQueryData(KEY)).toEqual({ feedPost });
  expect(queryClient.getQueryData(list)).toMatchObject({
    pages: [[{ likeCount: 4, poll: { songs: [{ image: 'cover' }] } }]],
  });
});
