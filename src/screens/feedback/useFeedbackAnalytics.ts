import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent, type AnalyticsEventName } from '#/services/analytics/AnalyticsEvent';
import { FeedbackHasBeenTriggeredOnceAtom, FeedbackTriggerAtom } from '#/states/Feedback/feedbackAtoms';
import { ActiveProfile, UserIdAtom } from '#/states/User/userAtoms';

/** Returns whether it was sent: feedback needs a profile to belong to. */
function report(event: AnalyticsEventName, properties?: Record<string, unknown>) {
  const profile = AppAtomStore.get(ActiveProfile);
  if (!profile) return false;
  Analytics.trackEvent(event, {
    trigger: AppAtomStore.get(FeedbackTriggerAtom),
    profile_id: profile.id,
    user_id: AppAtomStore.get(UserIdAtom),
    handle: profile.handle,
    profile_name: profile.name,
    ...properties,
  });
  return true;
}

function reportAnswer(event: AnalyticsEventName) {
  if (report(event)) AppAtomStore.set(FeedbackHasBeenTriggeredOnceAtom, true);
}

const reporters = {
  trackFeedbackLikedEvent: () => reportAnswer(AnalyticsEvent.FEEDBACK_I_LIKED_IT_CLICKED),
  trackFeedbackDislikedEvent: () => reportAnswer(AnalyticsEvent.FEEDBACK_NOT_SO_MUCH_CLICKED),
  trackFeedbackMainPopupClosedEvent: () => report(AnalyticsEvent.FEEDBACK_MAIN_POPUP_CLOSED),
  trackFeedbackSendFeedbackSubmittedEvent: (properties: { feedback_message: string }) =>
    report(AnalyticsEvent.FEEDBACK_SEND_FEEDBACK_SUBMITTED, properties),
  trackFeedbackSendFeedbackClosedEvent: () => report(AnalyticsEvent.FEEDBACK_SEND_FEEDBACK_CLOSED),
};

export const useFeedbackAnalytics = () => reporters;
