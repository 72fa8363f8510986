import { LoggerService } from '#/core/logger/LoggerService';
import type { AdInfo } from '#/platform/ads';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

/** What both kinds of ad on the ads screen report; wherever that was opened, they name the home screen. */
export function createAdReports(
  type: 'MREC' | 'NATIVE',
  records: Record<'loaded' | 'clicked' | 'paid', string>,
) {
  const common = { screen: 'HOME', ad_type: type };
  const named = ({ adUnitId, networkName }: AdInfo) => ({
    ...common,
    ad_unit_id: adUnitId,
    ad_network: networkName,
  });
  return {
    loaded(ad: AdInfo) {
      LoggerService.debug(records.loaded, { ad });
      Analytics.trackEvent(AnalyticsEvent.AD_WATCHED, named(ad));
    },
    failed: () => Analytics.trackEvent(AnalyticsEvent.AD_FAILED_TO_LOAD, common),
    clicked(ad: AdInfo) {
      LoggerService.debug(records.clicked, { ad });
      Analytics.trackEvent(AnalyticsEvent.AD_CLICKED, named(ad));
    },
    paid(ad: AdInfo) {
      LoggerService.debug(records.paid, { ad });
      Analytics.trackEvent(AnalyticsEvent.AD_REVENUE_PAID, { ...named(ad), ad_revenue: ad.revenue });
    },
  };
}
