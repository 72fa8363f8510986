import type { ResourceType } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { sanitizeRequestError, trackItemShared } from '#/services/AudioPlayerHandler/statisticsReports';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import { dropUndefined } from '#/utils/dropUndefined';

/** Which of its faces the share screen of a collected release shows. */
export type ShareItemScreenType =
  'COLLABORATOR_NEW_RELEASE' | 'COLLABORATOR_RELEASE' | 'FIRST_COLLECTOR' | 'TOP_COLLECTOR' | 'COLLECTOR';

const TEMPLATE_TYPES: Partial<Record<ShareItemScreenType, string>> = {
  FIRST_COLLECTOR: 'first_collector',
  TOP_COLLECTOR: 'top_collector',
  COLLABORATOR_RELEASE: 'creator_over_7_days',
  COLLABORATOR_NEW_RELEASE: 'creator_under_7_days',
};

const templateOf = (screenType?: ShareItemScreenType) =>
  (screenType && TEMPLATE_TYPES[screenType]) ?? 'standard';

interface SharedRelease {
  item_release_id: number;
  type: ResourceType;
}

interface WithPlatform {
  share_platform?: string;
}

interface WithScreenType {
  screenType?: ShareItemScreenType;
}

export interface ItemLinkShare extends SharedRelease {
  screen_source: string;
}

/** Counts the share with the backend. Nobody waits for it. */
const trackItemSharedEvent = (share: Parameters<typeof trackItemShared>[0]) =>
  void trackItemShared(share).catch((error) =>
    LoggerService.warn('Unable to report item shared event', { error: sanitizeRequestError(error) }),
  );

function countItemShare(collectableItemId: number) {
  const profileId = AppAtomStore.get(ActiveProfileIdAtom);
  if (profileId !== undefined) trackItemSharedEvent({ profileId, collectableItemId });
}

/** The analytics of sharing releases. */
export const shareAnalytics = {
  trackItemSharedEvent,
  trackItemLinkShareClickedEvent: (share: ItemLinkShare) =>
    Analytics.trackEvent(AnalyticsEvent.ITEM_LINK_SHARE_CLICKED, { ...share }),
  trackItemLinkShareCompletedEvent(share: ItemLinkShare & WithPlatform) {
    countItemShare(share.item_release_id);
    Analytics.trackEvent(AnalyticsEvent.ITEM_LINK_SHARE_COMPLETED, dropUndefined(share));
  },
  trackCollectedItemShareClickedEvent: ({ screenType, ...release }: SharedRelease & WithScreenType) =>
    Analytics.trackEvent(AnalyticsEvent.COLLECTED_ITEM_SHARE_CLICKED, {
      ...release,
      template_type: templateOf(screenType),
    }),
  trackCollectedItemShareCompletedEvent({
    screenType,
    ...share
  }: SharedRelease & WithPlatform & WithScreenType) {
    countItemShare(share.item_release_id);
    Analytics.trackEvent(AnalyticsEvent.COLLECTED_ITEM_SHARE_COMPLETED, {
      ...share,
      template_type: templateOf(screenType),
    });
  },
  trackPurchaseConfirmationClickedEvent: (release: SharedRelease) =>
    Analytics.trackEvent(AnalyticsEvent.ITEM_PURCHASE_CONFIRMATION_CLICKED, { ...release }),
  trackPurchaseConfirmationSharedEvent: (share: SharedRelease & WithPlatform) =>
    Analytics.trackEvent(AnalyticsEvent.ITEM_PURCHASE_CONFIRMATION_SHARED, { ...share }),
};

export const useShareAnalytics = () => shareAnalytics;
