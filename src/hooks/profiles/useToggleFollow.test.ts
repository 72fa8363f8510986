import { act } from '@testing-library/react';

import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { queryClient } from '#/core/query/queryClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { signIn } from '#/states/testing/signIn';
import { useToggleFollow } from './useToggleFollow';

jest.mock('#/services/toast/systemToasts');

const [OWN, ARTIST] = [7, 9];
const STATE = ['isFollowingProfile', { profileId: OWN, followeeId: ARTIST }];
const pageOf = (profileId: number) => ['GetPublicProfilePage', { profileId }];
const OWN_LIST = ['PaginatedPublicProfileFollows', { profileId: OWN, type: 'Following' }];
const page = (statistics: object) => ({ publicProfilePage: { profile: { isFollowing: false, statistics } } });

const read = () => ({
  isFollowing: queryClient.getQueryData<any>(STATE)?.isFollowingProfile,
  followers: queryClient.getQueryData<any>(pageOf(ARTIST)).publicProfilePage.profile.statistics.followers,
  followees: queryClient.getQueryData<any>(pageOf(OWN)).publicProfilePage.profile.statistics.followees,
});

beforeEach(() => {
  signIn(1, { id: OWN });
  queryClient.clear();
  queryClient.setQueryData(pageOf(ARTIST), page({ followers: 10 }));
  queryClient.setQueryData(pageOf(OWN), page({ followees: 3 }));
  queryClient.setQueryData(OWN_LIST, { pages: [], pageParams: [] });
});

it.each([
  ['stays once the backend has agreed', true, { isFollowing: true, followers: 11, followees: 4 }],
  [
    'is taken back with both counts when it is refused',
    false,
    { isFollowing: false, followers: 10, followees: 3 },
  ],
])('a follow shows at once and %s', async (_name, isAccepted, expected) => {
  let answer = () => {};
  jest.spyOn(ObluneClient, 'graphqlPrivate').mockReturnValue(
    (() =>
      new Promise((resolve, reject) => {
        answer = () => (isAccepted ? resolve({}) : reject(new ObluneHttpError({ message: 'No' })));
      })) as never,
  );
  const { result } = renderAppHook(useToggleFollow, {
    initialProps: {
      followeeId: ARTIST,
      isFollowing: false,
      followInfo: { referrer_profile_id: 'none', follow_source: 'profile' as const },
    },
  });

  let pressed = Promise.resolve();
  await act(async () => {
    pressed = result.current.onToggleFollow();
    await new Promise((resolve) => setTimeout(resolve, 0));
  });
  expect(read()).toEqual({ isFollowing: true, followers: 11, followees: 4 });
  await act(async () => {
    answer();
    await pressed;
  });
  expect(read()).toEqual(expected);
  expect(queryClient.getQueryState(OWN_LIST)?.isInvalidated).toBe(true);
});
