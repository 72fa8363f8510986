import { act, waitFor } from '@testing-library/react';
import { useEffect } from 'react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { signIn } from '#/states/testing/signIn';
import { useGetFriendRequests, useGetFriends } from './useGetFriends';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

it('goes on until somebody says who they are', async () => {
  signIn(1, { id: 2 });
  const nobody = { __typename: 'AnonymousFriend' };
  const pages = [[nobody], [nobody], [{ __typename: 'Friend', profileId: 7 }], [nobody]];
  const asked: number[] = [];
  (obluneFetch as jest.Mock).mockImplementation((_document, { skip, take }) => async () => {
    asked.push(skip / take);
    return { friendRequests: pages[skip / take] };
  });

  const { result } = renderAppHook(() => useGetFriendRequests());
  await waitFor(() => expect(result.current.data.at(-1)).toMatchObject({ profileId: 7 }));
  expect(asked).toEqual([0, 1, 2]);
});

it('asks ever more seldom for a page that fails, however often its end is reported', async () => {
  jest.useFakeTimers();
  signIn(1, { id: 2 });
  const pageOf = (...ids: number[]) => ({
    friends: ids.map((profileId) => ({ __typename: 'Friend', profileId })),
  });
  const fetchNext = jest.fn().mockRejectedValue(new Error('ill'));
  (obluneFetch as jest.Mock).mockImplementation((_document, { skip }) =>
    skip > 0 ? fetchNext : async () => pageOf(7),
  );
  const { result } = renderAppHook(() => {
    const friends = useGetFriends();
    useEffect(() => friends.fetchNextPage());
    return friends;
  });
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(fetchNext.mock.calls.length).toBeLessThan(15);

  fetchNext.mockResolvedValueOnce(pageOf(8)).mockResolvedValue(pageOf());
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(result.current.data).toHaveLength(2);
});
