import { ReportProfileViewedDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';

interface View {
  viewedProfileId: number;
  viewedFrom: 'Profile' | 'Home';
  viewedAt?: string;
}

/** Nobody waits for it, so a failure isn't shown. */
async function reportView({ viewedProfileId, viewedFrom, viewedAt }: View) {
  const profileId = AppAtomStore.get(ActiveProfileIdAtom);
  if (!profileId || profileId === viewedProfileId) {
    LoggerService.debug('Skipping profile view report', { viewedProfileId, viewedFrom, viewedAt });
    return;
  }
  const variables = {
    input: { profileId, viewedProfileId, viewedFrom, ...(viewedAt && { dateTime: viewedAt }) },
  };
  try {
    await obluneFetch(ReportProfileViewedDocument, variables)();
    LoggerService.debug('Reported profile view', variables);
  } catch (error) {
    LoggerService.error('Error reporting view', { error, ...variables });
  }
}

interface HomeView {
  viewedProfileId: number;
  receivedAtISOString: string;
  cardType: string;
}

const views = {
  trackProfilePublicView: ({ viewedProfileId }: { viewedProfileId: number }) =>
    void reportView({ viewedProfileId, viewedFrom: 'Profile' }),
  trackProfileHomeView({ viewedProfileId, receivedAtISOString, cardType }: HomeView) {
    void reportView({ viewedProfileId, viewedFrom: 'Home', viewedAt: receivedAtISOString });
    Analytics.trackEvent(AnalyticsEvent.HOME_CARD_VIEWED, {
      card_profile_id: viewedProfileId,
      card_type: cardType,
    });
  },
};

export const useTrackProfileView = () => views;
