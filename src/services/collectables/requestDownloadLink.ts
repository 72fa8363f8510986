import { LoggerService } from '#/core/logger/LoggerService';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

interface CollectedRelease {
  itemReleaseId: number;
  profileId: number;
}

/** The event and the record are the request: whoever reads them mails a link to the lossless audio. */
export function requestDownloadLink({ itemReleaseId, profileId }: CollectedRelease) {
  Analytics.trackEvent(AnalyticsEvent.DOWNLOAD_LINK_REQUESTED, { item_release_id: itemReleaseId });
  LoggerService.warn('Download link requested', { itemReleaseId, profileId });
}
