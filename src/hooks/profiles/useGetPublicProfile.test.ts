import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useGetPublicProfile } from './useGetPublicProfile';

it('knows from somebody’s page who they are while the answer is on its way', () => {
  jest.spyOn(ObluneClient, 'graphqlPrivate').mockReturnValue(() => new Promise(() => {}));
  queryClient.setQueryData(operationKey('GetPublicProfilePage', { profileId: 7 }), {
    publicProfilePage: { profile: { id: 7, handle: 'ada' } },
  });
  const read = (profileId: number) =>
    renderAppHook(() => useGetPublicProfile({ profileId })).result.current.data;
  expect(read(7)).toMatchObject({ id: 7, handle: 'ada' });
  expect(read(8)).toBeUndefined();
});
