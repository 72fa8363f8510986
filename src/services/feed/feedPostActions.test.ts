import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import { toggleFeedPostLike } from './feedPostActions';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/states/User/userAtoms', () => ({ ActiveProfileIdAtom: {} }));

const KEY = operationKey('GetMusicFeedPost', { feedPostId: 1 });

test.each([
  { name: 'a like', answers: [false], isLiked: false },
  { name: 'the first of three taps', answers: [false, true, true], isLiked: true },
  { name: 'the last of two taps', answers: [true, false], isLiked: true },
  { name: 'every tap', answers: [false, false], isLiked: false },
])('when $name is refused, the heart shows what the backend has', async ({ answers, isLiked }) => {
  jest
    .spyOn(AppAtomStore, 'get')
    .mockImplementation((atom) => (atom === ActiveProfileIdAtom ? 7 : undefined));
  queryClient.setQueryData(KEY, { feedPost: { feedPostId: 1, isLiked: false, likeCount: 3 } });
  for (const [place, isAccepted] of answers.entries()) {
    jest.mocked(obluneFetch).mockReturnValueOnce(async () => {
      if (!isAccepted) throw new ObluneHttpError({ message: 'refused' });
    });
    toggleFeedPostLike({ feedPostId: 1, isLiked: place % 2 === 1 });
  }
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(queryClient.getQueryData(KEY)).toMatchObject({
    feedPost: { isLiked, likeCount: isLiked ? 4 : 3 },
  });
});
