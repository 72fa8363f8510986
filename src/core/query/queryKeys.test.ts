import { queryClient } from './queryClient';
import { operationKey, profileViewersPagesKey } from './queryKeys';

it('keeps the pages of the viewers list apart from a plain answer, and within reach of its name', () => {
  queryClient.setQueryData(profileViewersPagesKey(1), { pages: [], pageParams: [] });

  expect(
    queryClient.getQueriesData({ queryKey: operationKey('GetProfileViewers', { profileId: 1 }) }),
  ).toEqual([]);
  expect(queryClient.getQueriesData({ queryKey: operationKey('GetProfileViewers') })).toHaveLength(1);
});
