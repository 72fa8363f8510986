import { act } from '@testing-library/react';

import { AddFriendDocument, type FriendshipStatus } from '#/api/oblune/graphql/generated';
import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { GetRecommendedFeedPostsKey, profileViewersPagesKey } from '#/core/query/queryKeys';
import { runResets } from '#/core/resets/sessionResets';
import { SessionEndedError } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { openOverTabs } from '#/navigation/openOverTabs';
import { rememberPlace } from '#/navigation/rememberPlace';
import { showErrorToast, showSuccessToast } from '#/services/toast/systemToasts';
import { OptimisticFriendshipStatusAtom } from '#/states/Friends/optimisticFriendshipStatusAtom';
import { signIn } from '#/states/testing/signIn';
import type { DetailedFriend } from '#/transformers/friend/types';
import { useAddFriend } from './useAddFriend';
import { useRemoveFriend } from './useRemoveFriend';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/navigation/openOverTabs', () => ({ openOverTabs: jest.fn() }));
jest.mock('#/navigation/rememberPlace', () => ({ rememberPlace: jest.fn() }));
jest.mock('#/services/toast/systemToasts', () => ({
  showErrorToast: jest.fn(),
  showSuccessToast: jest.fn(),
}));

const ME = 2;
const REQUESTS = ['GetFriendRequests', { profileId: ME, take: 20 }];
const FRIENDS = ['GetFriends', { profileId: ME, take: 10, status: 'MUTUAL' }];
const POSTS = [GetRecommendedFeedPostsKey, ['GetFeedPostsByScope', { scope: 'ALL', artistProfileId: 3 }]];
const VIEWERS = profileViewersPagesKey(ME);
const ada = { profileId: 7, displayName: 'Ada', hasAsked: true } as DetailedFriend;
const ben = { profileId: 8, displayName: 'Ben' } as DetailedFriend;
const viewer = { profileId: 7, friendshipStatus: null };
const post = { author: { id: 7, friendshipStatus: null }, hasSentFriendRequest: false };

const show = (key: readonly unknown[], row: object) =>
  queryClient.setQueryData(key, { pages: [[row]], pageParams: [0] });
const shown = (key: readonly unknown[]) =>
  queryClient.getQueryData<{ pages: object[][] }>(key)?.pages.flat() ?? null;
const statuses = () => AppAtomStore.get(OptimisticFriendshipStatusAtom);

const request = jest.fn();
const showToast = jest.fn();

/** Adds Ada; the returned function lets the backend answer. */
async function add(options: object = {}, friend = ada) {
  let resolve = (_answer: object) => {};
  let reject = (_error: Error) => {};
  request.mockReturnValue(
    new Promise<object>((...settle) => {
      [resolve, reject] = settle;
    }),
  );
  const { result } = renderAppHook(useAddFriend, { showToast });
  const addition = { friend, source: 'home', openNewFriendScreen: true, showSuccessToast: true, ...options };
  await act(async () => {
    result.current.addFriend(addition);
    result.current.addFriend(addition);
  });
  return (status: FriendshipStatus | Error) =>
    act(async () =>
      status instanceof Error ? reject(status) : resolve({ addFriend: { friendshipStatus: status } }),
    );
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(obluneFetch).mockReturnValue(request);
  signIn(ME, { id: ME });
  queryClient.clear();
  AppAtomStore.set(OptimisticFriendshipStatusAtom, {});
  show(REQUESTS, ada);
  show(FRIENDS, ben);
  POSTS.forEach((key) => show(key, post));
  show(VIEWERS, viewer);
  jest.mocked(rememberPlace).mockReturnValue(() => true);
});

it('accepts at once, and celebrates when the backend has agreed', async () => {
  const answer = await add();
  expect([shown(REQUESTS), shown(FRIENDS)]).toEqual([[], [{ ...ada, lastSeen: 'Just now' }, ben]]);
  for (const key of POSTS) expect(shown(key)).toMatchObject([{ hasSentFriendRequest: true }]);
  expect(shown(VIEWERS)).toEqual([{ ...viewer, friendshipStatus: 'MUTUAL' }]);
  expect(openOverTabs).not.toHaveBeenCalled();

  await answer('MUTUAL');
  expect(request).toHaveBeenCalledTimes(1);
  expect(openOverTabs).toHaveBeenCalledWith('NewFriend', { newFriend: ada });
  expect(showToast).not.toHaveBeenCalled();
  expect(statuses()).toEqual({ 7: 'MUTUAL' });
});

it('puts everything back when it fails', async () => {
  const answer = await add();
  await answer(new ObluneHttpError({ message: 'No' }));
  expect([shown(REQUESTS), shown(FRIENDS)]).toEqual([[ada], [ben]]);
  expect(shown(GetRecommendedFeedPostsKey)).toEqual([post]);
  expect(shown(VIEWERS)).toEqual([viewer]);
  expect(statuses()).toEqual({});
  expect(showErrorToast).toHaveBeenCalledTimes(1);
  expect(openOverTabs).not.toHaveBeenCalled();
});

it('says that a request has gone out, and makes no list that wasn’t loaded', async () => {
  queryClient.removeQueries({ queryKey: FRIENDS });
  const answer = await add({}, { ...ada, hasAsked: false });
  expect(statuses()).toEqual({ 7: 'PENDING' });
  await answer('PENDING');
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(shown(FRIENDS)).toBeNull();
});

it('celebrates less loudly for somebody who has gone on', async () => {
  jest.mocked(rememberPlace).mockReturnValue(() => false);
  const answer = await add();
  await answer('MUTUAL');
  expect(openOverTabs).not.toHaveBeenCalled();
  expect(showToast).not.toHaveBeenCalled();
  expect(showSuccessToast).toHaveBeenCalledTimes(1);
});

it('asks once more after a request that was taken back before it was answered', async () => {
  const answers: ((answer: object) => void)[] = [];
  request.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const { addFriend } = renderAppHook(useAddFriend, { showToast }).result.current;
  const { removeFriend } = renderAppHook(useRemoveFriend, { showToast }).result.current;
  const addition = { friend: ben, source: 'home', showSuccessToast: true };
  await act(async () => {
    addFriend(addition);
    removeFriend({ profileId: 8, friendshipStatus: 'PENDING' });
    addFriend(addition);
  });
  for (const answer of [{ addFriend: { friendshipStatus: 'PENDING' } }, { removeFriend: {} }]) {
    await act(async () => answers.at(-1)!(answer));
    expect([showToast.mock.calls.length, statuses()]).toEqual([0, { 8: 'PENDING' }]);
  }
  await act(async () => answers.at(-1)!({ addFriend: { friendshipStatus: 'PENDING' } }));
  expect([answers.length, showToast.mock.calls.length, statuses()]).toEqual([3, 1, { 8: 'PENDING' }]);
});

it.each([
  ['asks nobody', [], null, 0],
  ['accepts whoever goes on asking', [{ __typename: 'Friend', profileId: 7 }], null, 1],
  ['accepts once more when only the answer was lost', [], 'MUTUAL', 1],
])('%s when the request may be gone', async (_case, friendRequests, friendshipStatus, accepted) => {
  const accept = jest.fn(async () => ({ addFriend: { friendshipStatus: 'MUTUAL' } }));
  jest.mocked(obluneFetch).mockImplementation((document): any => {
    if (document === AddFriendDocument) return accept;
    return async () => ({ friendRequests, publicProfile: { friendshipStatus } });
  });
  const { result } = renderAppHook(useAddFriend, { showToast });
  await act(async () => result.current.addFriend({ friend: ada, source: 'friends', isOnlyAcceptance: true }));
  expect(accept).toHaveBeenCalledTimes(accepted);
  expect(statuses()).toEqual(accepted ? { 7: 'MUTUAL' } : {});
  expect(shown(FRIENDS)).toHaveLength(1 + accepted);
  expect(showToast).toHaveBeenCalledTimes(1 - accepted);
});

it('tells nothing to somebody who has signed in in the meantime', async () => {
  const answer = await add();
  await act(() => runResets('expiry'));
  act(() => signIn(3, { id: 3 }));
  const theirs = { 7: 'PENDING' } as const;
  AppAtomStore.set(OptimisticFriendshipStatusAtom, theirs);
  await answer(new SessionEndedError());
  expect(showErrorToast).not.toHaveBeenCalled();
  expect(statuses()).toEqual(theirs);
});

it('an ended friendship shows in every list', async () => {
  show(VIEWERS, { ...viewer, friendshipStatus: 'MUTUAL' });
  show(FRIENDS, ada);
  request.mockResolvedValue({ removeFriend: { success: true } });
  const { result } = renderAppHook(useRemoveFriend, { showToast });
  await act(async () => result.current.removeFriend({ profileId: 7, friendshipStatus: 'MUTUAL' }));
  expect([shown(FRIENDS), shown(VIEWERS)]).toEqual([[], [viewer]]);
  expect(showToast).toHaveBeenCalledTimes(1);
});
