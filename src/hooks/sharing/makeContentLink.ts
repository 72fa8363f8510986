import { GetAttributionLinkDocument, useGetAttributionLinkQuery } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import type { ShareContent } from '#/navigation/routes';
import { hasKey } from '#/platform/outsideServices';
import { AppsFlyer } from '#/services/attribution/AppsFlyer';

/** Without its service, nothing can be shared by a link. */
export const canMakeLinks = hasKey('APPS_FLYER_DEV_KEY');

export interface LinkRequest {
  type: string;
  /** The content's ids, and the campaign. */
  generationData: Record<string, unknown>;
  shareData: ShareContent['deeplinkShareData'];
}

/** The backend says where a link leads, the attribution service makes it short and gives it a preview. */
export async function makeContentLink({ type, generationData, shareData }: LinkRequest) {
  const variables = { reason: type, content: generationData };
  const { userAttributionLink } = await queryClient.fetchQuery({
    queryKey: useGetAttributionLinkQuery.getKey(variables),
    queryFn: obluneFetch(GetAttributionLinkDocument, variables),
    retry: 1,
    networkMode: 'always',
  });
  const { url, path, oneLinkId, subs, forceDeeplink } = userAttributionLink;
  const link = await AppsFlyer.generateDeepLink({
    url,
    path,
    oneLinkId,
    additionalUserParams: subs ?? {},
    params: shareData,
    forceDeeplink: forceDeeplink ?? undefined,
  });
  LoggerService.debug('Generated AppsFlyer link', { ...userAttributionLink, link });
  return link;
}

/** The link maker, under the name by which screens know it. */
export const useDeepLinks = () => makeContentLink;
