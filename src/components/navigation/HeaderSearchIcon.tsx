import { IconButton } from '#/components/icons/IconButton';
import { openInTab } from '#/navigation/openInTab';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

/** Leads to the search for rooms, artists, music and people. */
export const HeaderSearchIcon = () => (
  <IconButton
    icon="globalSearch"
    size={32}
    accessibilityLabel="Search"
    onPress={() => {
      Analytics.trackEvent(AnalyticsEvent.SEARCH_SEARCH_BUTTON_CLICKED);
      openInTab('Search');
    }}
  />
);
