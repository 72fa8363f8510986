import { GetProfileViewersDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { profileViewersPagesKey } from '#/core/query/queryKeys';
import { useEndReached } from '#/hooks/lists/useEndReached';
import { usePaginatedProps } from '#/hooks/lists/usePaginatedProps';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { DEFAULT_TAKE_LIST } from '#/transformers/paging/paging';
import { transformViewer, type Viewer } from '#/transformers/viewers/viewer';

async function queryGetProfileViewers(profileId: number, page: number): Promise<Viewer[]> {
  try {
    const variables = { profileId, skip: page * DEFAULT_TAKE_LIST, take: DEFAULT_TAKE_LIST };
    const { profile } = await obluneFetch(GetProfileViewersDocument, variables)();
    // Nobody has looked only when the answer says so.
    if (!profile) throw new Error('The profile could not be read');
    return profile.viewers.map(transformViewer);
  } catch (error) {
    LoggerService.warn('[Viewers] A page could not be loaded', { error });
    throw error;
  }
}

/** Everybody who has looked at the active profile, the latest first. */
export function useViewersData() {
  const profileId = useActiveProfileId();
  const query = usePaginatedProps({
    key: profileViewersPagesKey(profileId),
    fetchData: (page) => queryGetProfileViewers(profileId!, page),
    initialPageNumber: 0,
    enabled: profileId !== undefined,
  });
  return { ...query, loadMoreRows: useEndReached(query) };
}
