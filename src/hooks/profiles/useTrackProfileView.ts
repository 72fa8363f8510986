import { ReportProfileViewedDocument } from '#/api/oblune/graphql/generated';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { change, operation } from '#/services/changes/change';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';

interface View {
  viewedProfileId: number;
  viewedFrom: 'Profile' | 'Home';
  viewedAt?: string;
}

/** Nobody waits for it, so a failure isn't shown. */
function reportView({ viewedProfileId, viewedFrom, viewedAt }: View) {
  const profileId = AppAtomStore.get(ActiveProfileIdAtom);
  if (!profileId || profileId === viewedProfileId) return;
  const input = { profileId, viewedProfileId, viewedFrom, ...(viewedAt && { dateTime: viewedAt }) };
  void change({
    of: `view ${viewedProfileId}`,
    ...operation(ReportProfileViewedDocument, { input }),
    isRepeatable: true,
    failure: null,
  });
}

interface HomeView {
  viewedProfileId: number;
  receivedAtISOString: string;
  cardType: string;
}

const views = {
  trackProfilePublicView: ({ viewedProfileId }: { viewedProfileId: number }) =>
    reportView({ viewedProfileId, viewedFrom: 'Profile' }),
  trackProfileHomeView({ viewedProfileId, receivedAtISOString, cardType }: HomeView) {
    reportView({ viewedProfileId, viewedFrom: 'Home', viewedAt: receivedAtISOString });
    Analytics.trackEvent(AnalyticsEvent.HOME_CARD_VIEWED, {
      card_profile_id: viewedProfileId,
      card_type: cardType,
    });
  },
};

export const useTrackProfileView = () => views;
