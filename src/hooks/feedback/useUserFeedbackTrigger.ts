import { useSetAtom } from 'jotai';

import { FLAGS } from '#/core/devFlags';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import { openOverTabs } from '#/navigation/openOverTabs';
import {
  FeedbackHasBeenTriggeredOnceAtom,
  FeedbackTriggerAtom,
  HasAskedForFeedbackAtom,
  type AutomaticFeedbackTrigger,
} from '#/states/Feedback/feedbackAtoms';
import { feedbackConditions } from './feedbackConditions';

/** From how much progress on the person is asked, unless remote configuration says otherwise. */
const THRESHOLDS: { [Trigger in AutomaticFeedbackTrigger]?: number } = {
  collected_n_items: 3,
  added_n_items_to_grid: 7,
  n_two_mins_sessions: 5,
};

export const useSetUserFeedbackTriggerCondition = () => useSetAtom(FeedbackTriggerAtom);

const askUserFeedback = () => openOverTabs('UserFeedback', { screen: 'AskUserFeedback' });

const mayAsk = () =>
  FLAGS.COLLECT_USER_FEEDBACK &&
  !AppAtomStore.get(FeedbackHasBeenTriggeredOnceAtom) &&
  !AppAtomStore.get(HasAskedForFeedbackAtom);

export function useUserFeedbackTrigger() {
  const setTrigger = useSetUserFeedbackTriggerCondition();
  const { getFeedbackConditionThresholds } = useFirebaseRemoteConfig();

  /** Asks how the person likes the app, once they have come far enough. Nobody waits for it, so it never fails. */
  const askUserFeedbackIfPossible = async (trigger: AutomaticFeedbackTrigger) => {
    try {
      if (!mayAsk()) return;
      const { [trigger]: threshold } = { ...THRESHOLDS, ...(await getFeedbackConditionThresholds()) };
      if (threshold === undefined || !(await feedbackConditions[trigger](threshold)) || !mayAsk()) return;
      AppAtomStore.set(HasAskedForFeedbackAtom, true);
      setTrigger(trigger);
      askUserFeedback();
    } catch (error) {
      LoggerService.warn('[Feedback] Could not tell whether to ask', { trigger, error });
    }
  };

  return { askUserFeedback, askUserFeedbackIfPossible };
}
