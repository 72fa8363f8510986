import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { openOverTabs } from '#/navigation/openOverTabs';
import { FeedbackTriggerAtom, type FeedbackTrigger } from '#/states/Feedback/feedbackAtoms';

/** Opens the form for somebody who asked for it. */
export function navigateToFeedback(trigger: FeedbackTrigger) {
  AppAtomStore.set(FeedbackTriggerAtom, trigger);
  const source = trigger === 'shake_gesture' ? 'shake' : 'other';
  openOverTabs('UserFeedback', { screen: 'SubmitFeedback', params: { source } });
}

export const useNavigateToFeedback = () => navigateToFeedback;
