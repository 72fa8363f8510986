import { waitFor } from '@testing-library/react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { signIn } from '#/states/testing/signIn';
import { useGetFriendRequests } from './useGetFriends';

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
