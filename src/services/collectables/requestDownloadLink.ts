import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { change } from '#/services/changes/change';

interface CollectedRelease {
  itemReleaseId: number;
  profileId: number;
}

/** Has a link to the lossless audio mailed to the user; rejects when the backend refuses. */
export function requestDownloadLink({ itemReleaseId, profileId }: CollectedRelease) {
  Analytics.trackEvent(AnalyticsEvent.DOWNLOAD_LINK_REQUESTED, { item_release_id: itemReleaseId });
  const input = { itemReleaseId, profileId };
  return change({
    of: `download link ${itemReleaseId}`,
    input,
    onlyByPress: true,
    send: () => ObluneClient.authorizedRequest('POST', '/collected-item/request-download-link', input),
  });
}
