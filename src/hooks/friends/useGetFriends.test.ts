import { waitFor } from '@testing-library/react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';
import { useGetFriendRequests } from './useGetFriends';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

it('goes on until somebody says who they are', async () => {
  AppAtomStore.set(UserDataAtom, {
    user: { id: 1, email: '', profiles: [{ id: 2, description: '' }] },
  } as unknown as UserData);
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
