import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent, type AnalyticsEventName } from '#/services/analytics/AnalyticsEvent';
import type { OnboardingPageName } from '#/states/Onboarding/onboardingPages';

const EVENTS: Record<OnboardingPageName, AnalyticsEventName> = {
  BasicInfo: AnalyticsEvent.VIEWED_ONBOARDING_BASIC_INFO_SCREEN,
  Username: AnalyticsEvent.VIEWED_ONBOARDING_USERNAME_SCREEN,
  AdditionalInfo: AnalyticsEvent.VIEWED_ONBOARDING_ADDITIONAL_INFO_SCREEN,
  Educational: AnalyticsEvent.VIEWED_ONBOARDING_EDUCATIONAL_ONE_SCREEN,
  EducationalTwo: AnalyticsEvent.VIEWED_ONBOARDING_EDUCATIONAL_TWO_SCREEN,
  EducationalThree: AnalyticsEvent.VIEWED_ONBOARDING_EDUCATIONAL_THREE_SCREEN,
  PushNotifications: AnalyticsEvent.VIEWED_ONBOARDING_PUSH_NOTIFICATIONS_SCREEN,
  ProfilePicture: AnalyticsEvent.VIEWED_ONBOARDING_PROFILE_PHOTO_SCREEN,
  Prompts: AnalyticsEvent.VIEWED_ONBOARDING_PROMPTS_SCREEN,
  Status: AnalyticsEvent.VIEWED_ONBOARDING_STATUS_SCREEN,
  Rating: AnalyticsEvent.VIEWED_ONBOARDING_RATINGS_SCREEN,
  Chat: AnalyticsEvent.VIEWED_ONBOARDING_ARTIST_CHATROOM_SCREEN,
  DspConnect: AnalyticsEvent.VIEWED_ONBOARDING_DSP_CONNECT_SCREEN,
  BulkDMsGender: AnalyticsEvent.VIEWED_ONBOARDING_BULK_DMS_GENDER_SCREEN,
  RecommendedMeet: AnalyticsEvent.VIEWED_ONBOARDING_SAY_HI_SCREEN,
  ForceUpdate: AnalyticsEvent.VIEWED_ONBOARDING_FORCE_UPDATE_SCREEN,
  Waitlist: AnalyticsEvent.VIEWED_ONBOARDING_WAITLIST_SCREEN,
  Unverified: AnalyticsEvent.VIEWED_ONBOARDING_UNVERIFIED_SCREEN,
  InviteFriends: AnalyticsEvent.VIEWED_ONBOARDING_INVITE_FRIENDS_SCREEN,
};

let lastViewed: OnboardingPageName | null = null;

/** Reports a page once, however often it renders. */
export function trackOnboardingScreenView(screen: OnboardingPageName) {
  if (screen === lastViewed) return;
  lastViewed = screen;
  Analytics.trackEvent(EVENTS[screen]);
}
