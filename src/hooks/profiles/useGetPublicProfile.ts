import {
  GetPublicProfileDocument,
  useGetPublicProfilePageQuery,
  useGetPublicProfileQuery,
  type GetPublicProfilePageQuery,
  type GetPublicProfileQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { GetPublicProfilePageMapper, type ProfilePage } from '#/transformers/profile/profilePage';
import { transformPublicProfile } from '#/transformers/profile/transformProfile';

interface OfProfile {
  profileId?: number | null;
}

/** Null when there is no such profile, which is an answer too. */
const GetPublicProfileMapper = ({ publicProfile }: GetPublicProfileQuery) =>
  publicProfile ? transformPublicProfile(publicProfile) : null;

let last: { answer?: GetPublicProfilePageQuery; page?: ProfilePage } = {};

/** Several parts of a profile read its page at once, and get the same one. */
function toPage(answer: GetPublicProfilePageQuery) {
  if (answer !== last.answer) last = { answer, page: GetPublicProfilePageMapper(answer) };
  return last.page;
}

/** Their page tells who somebody is, too. */
function readFromPage(profileId: OfProfile['profileId']): GetPublicProfileQuery | undefined {
  const key = operationKey('GetPublicProfilePage', { profileId });
  const page = queryClient.getQueryData<GetPublicProfilePageQuery>(key)?.publicProfilePage;
  return page ? { publicProfile: page.profile } : undefined;
}

/** Who somebody is. Without an id nothing is requested, and nothing counts as loading. */
export const useGetPublicProfile = ({ profileId }: OfProfile) =>
  useGetPublicProfileQuery(
    { profileId: profileId ?? 0 },
    {
      select: GetPublicProfileMapper,
      enabled: (profileId ?? 0) > 0,
      placeholderData: () => readFromPage(profileId),
    },
  );

/** Somebody's profile with everything that its page shows first. */
export const useGetPublicProfilePage = ({ profileId }: OfProfile) =>
  useGetPublicProfilePageQuery(
    { profileId: profileId ?? 0 },
    { select: toPage, enabled: (profileId ?? 0) > 0 },
  );

/** Fetches once, bypassing the cache. */
export async function getPublicProfile({ profileId }: { profileId: number }) {
  const profile = GetPublicProfileMapper(await obluneFetch(GetPublicProfileDocument, { profileId })());
  if (!profile) throw new Error('There is no such profile');
  return profile;
}
