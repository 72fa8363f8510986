import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

interface AboutPrompt {
  /** With its emoji. */
  promptTitle: string;
  /** The track's id in the music store. */
  promptTrackId: number;
}

interface OfProfile extends AboutPrompt {
  ownerProfileId: number;
}

interface OwnAnswer extends AboutPrompt {
  onboardingFlag: boolean;
}

const describe = ({ promptTitle, promptTrackId }: AboutPrompt) => ({
  prompt_title: promptTitle,
  prompt_track_id: promptTrackId,
});

const events = {
  trackPromptPlayedEvent: (
    answer: OfProfile & { profilePromptId: number; screenSource: 'Profile' | 'Home' },
  ) =>
    Analytics.trackEvent(AnalyticsEvent.PROMPT_PLAYED, {
      ...describe(answer),
      profile_prompt_id: answer.profilePromptId,
      owner_profile_id: answer.ownerProfileId,
      screen_source: answer.screenSource,
    }),
  trackPromptReactedEvent: (answer: OfProfile) =>
    Analytics.trackEvent(AnalyticsEvent.PROMPT_REACTED, {
      ...describe(answer),
      owner_profile_id: answer.ownerProfileId,
    }),
  trackPromptAddedEvent: (answer: OwnAnswer) =>
    Analytics.trackEvent(AnalyticsEvent.PROMPT_ADDED, {
      ...describe(answer),
      onboarding_flag: answer.onboardingFlag,
    }),
  trackPromptDeletedEvent: (answer: OwnAnswer) =>
    Analytics.trackEvent(AnalyticsEvent.PROMPT_DELETED, {
      ...describe(answer),
      onboarding_flag: answer.onboardingFlag,
    }),
};

export const usePromptAnalytics = () => events;
