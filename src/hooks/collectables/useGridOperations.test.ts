import { act } from '@testing-library/react';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { queryClient } from '#/core/query/queryClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { signIn } from '#/states/testing/signIn';
import { useGridOperations } from './useGridOperations';

const PAGE = ['GetPublicProfilePage', { profileId: 7 }];
const hang = (...ids: number[]) => ids.map((itemReleaseId, position) => ({ itemReleaseId, position }));

it('shows a change of the wall on the profile as well, before the backend has agreed', async () => {
  signIn(1, { id: 7 });
  const grid = { gridId: 1, vinyls: hang(1, 2, 3) };
  queryClient.setQueryData(['GetGrid', { profileId: 7 }], { grid });
  queryClient.setQueryData(PAGE, { publicProfilePage: { grid } });
  jest.spyOn(ObluneClient, 'graphqlPrivate').mockReturnValue(() => new Promise(() => {}));
  const { result } = renderAppHook(useGridOperations);
  await act(async () => void result.current.replaceAll(hang(3, 1, 2)));
  await act(async () => void result.current.remove({ itemReleaseId: 1, position: 1 }));
  expect(queryClient.getQueryData(PAGE)).toEqual({
    publicProfilePage: { grid: { gridId: 1, vinyls: [hang(3)[0], { itemReleaseId: 2, position: 2 }] } },
  });
});
