import {
  useGetProfileViewersCountQuery,
  type GetProfileViewersCountQuery,
} from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';

const toCount = ({ profile }: GetProfileViewersCountQuery) => profile?.statistics?.viewers;

export function usePrivateViewersCountData() {
  const profileId = useActiveProfileId();
  return useGetProfileViewersCountQuery(
    { profileId: profileId! },
    { enabled: profileId !== undefined, select: toCount },
  );
}
