import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

/** What can be searched for, in the order in which it is offered. */
export const SearchFacet = {
  ChatRooms: 'ChatRooms',
  Artists: 'Artists',
  Music: 'Music',
  People: 'People',
} as const;
export type SearchFacet = (typeof SearchFacet)[keyof typeof SearchFacet];

type Target = { profileId: number } | { chatChannelExternalId: string } | { itemReleaseId: number };

const describeTarget = (target: Target) => {
  if ('profileId' in target) return { profile_id: target.profileId };
  if ('chatChannelExternalId' in target) return { chat_room_id: target.chatChannelExternalId };
  return { item_release_id: target.itemReleaseId };
};

export const useSearchAnalytics = ({ query, tab }: { query: string; tab: SearchFacet }) => ({
  trackSearchResultSelectedEvent: (target: Target) =>
    Analytics.trackEvent(AnalyticsEvent.SEARCH_SEARCH_ITEM_SELECTED, {
      ...describeTarget(target),
      search_string: query,
      search_tab: tab,
    }),
});
