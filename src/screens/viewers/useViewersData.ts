import { GetProfileViewersDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { profileViewersPagesKey } from '#/core/query/queryKeys';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { DEFAULT_TAKE_LIST as TAKE, getNextPageIndexParam } from '#/transformers/paging/paging';
import { readEach } from '#/transformers/readEach';
import { transformViewer, type Viewer } from '#/transformers/viewers/viewer';

/** Everybody who has looked at the active profile, the latest first. */
export function useViewersData() {
  const profileId = useActiveProfileId();
  const list = usePagedList<Viewer[]>({
    queryKey: profileViewersPagesKey(profileId),
    enabled: profileId !== undefined,
    async fetchPage(page) {
      const variables = { profileId: profileId!, skip: page * TAKE, take: TAKE };
      const { profile } = await obluneFetch(GetProfileViewersDocument, variables)();
      // Nobody has looked only when the answer says so.
      if (!profile) throw new Error('The profile could not be read');
      return readEach(profile.viewers, transformViewer);
    },
    getNextSkip: getNextPageIndexParam,
    complaint: '[Viewers] A page could not be loaded',
  });
  return { ...list, data: list.data?.pages.flat() ?? [] };
}
