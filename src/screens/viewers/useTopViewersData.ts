import { useGetTopProfileViewersQuery, type GetTopProfileViewersQuery } from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformTopViewer } from '#/transformers/viewers/viewer';

const toTopViewers = ({ profile }: GetTopProfileViewersQuery) =>
  profile?.topViewers.map(transformTopViewer) ?? [];

/** The most frequent visitors. */
export function useTopViewersData() {
  const profileId = useActiveProfileId();
  return useGetTopProfileViewersQuery(
    { profileId: profileId! },
    { enabled: profileId !== undefined, select: toTopViewers },
  );
}
