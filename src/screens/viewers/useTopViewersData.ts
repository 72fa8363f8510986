import { useGetTopProfileViewersQuery, type GetTopProfileViewersQuery } from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { readEach } from '#/transformers/readEach';
import { transformTopViewer } from '#/transformers/viewers/viewer';

const toTopViewers = ({ profile }: GetTopProfileViewersQuery) =>
  readEach(profile?.topViewers ?? [], transformTopViewer);

/** The most frequent visitors. */
export function useTopViewersData() {
  const profileId = useActiveProfileId();
  const viewers = useGetTopProfileViewersQuery(
    { profileId: profileId! },
    { enabled: profileId !== undefined, select: toTopViewers },
  );
  const invalidateViewers = () =>
    void queryClient.invalidateQueries({ queryKey: operationKey('GetTopProfileViewers', { profileId }) });
  return { ...viewers, invalidateViewers };
}
