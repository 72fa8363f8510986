import { openOverTabs } from '#/navigation/openOverTabs';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

function navigateToAddPost() {
  Analytics.trackEvent(AnalyticsEvent.MUSIC_FEED_POST_CREATE_STARTED);
  openOverTabs('AddMusicFeedPostSheet', { screen: 'SelectMainType' });
}

export const useNavigateToAddPost = () => navigateToAddPost;
