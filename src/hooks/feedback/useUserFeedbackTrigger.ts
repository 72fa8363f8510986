import { useSetAtom } from 'jotai';

import { FLAGS } from '#/core/devFlags';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { openOverTabs } from '#/navigation/openOverTabs';
import { rememberPlace } from '#/navigation/rememberPlace';
import {
  FeedbackHasBeenTriggeredOnceAtom,
  FeedbackTriggerAtom,
  HasAskedForFeedbackAtom,
  type AutomaticFeedbackTrigger,
} from '#/states/Feedback/feedbackAtoms';
import { wait } from '#/utils/wait';
import { useCheckFeedbackCondition } from './useCheckFeedbackCondition';
import { useUserFeedbackConditionThresholds } from './useUserFeedbackConditionThresholds';

export const useSetUserFeedbackTriggerCondition = () => useSetAtom(FeedbackTriggerAtom);

const askUserFeedback = () => openOverTabs('UserFeedback', { screen: 'AskUserFeedback' });

const mayAsk = () =>
  FLAGS.COLLECT_USER_FEEDBACK &&
  !AppAtomStore.get(FeedbackHasBeenTriggeredOnceAtom) &&
  !AppAtomStore.get(HasAskedForFeedbackAtom);

export function useUserFeedbackTrigger() {
  const setTrigger = useSetUserFeedbackTriggerCondition();
  const checks = useCheckFeedbackCondition();
  const { getFeedbackConditionThresholds } = useUserFeedbackConditionThresholds();

  /**
   * Asks how the person likes the app, once they have made enough progress, unless they have gone on meanwhile. Nobody
   * waits for it, so it never rejects.
   */
  const askUserFeedbackIfPossible = async (trigger: AutomaticFeedbackTrigger) => {
    try {
      if (!mayAsk()) return;
      // The screen that has told of the progress may be closing right now.
      await wait(0);
      const isStillThere = rememberPlace();
      const { [trigger]: threshold } = await getFeedbackConditionThresholds();
      if (threshold === undefined || !(await checks[trigger](threshold)) || !mayAsk()) return;
      if (!isStillThere()) return;
      AppAtomStore.set(HasAskedForFeedbackAtom, true);
      setTrigger(trigger);
      askUserFeedback();
    } catch (error) {
      LoggerService.warn('[Feedback] Could not tell whether to ask', { trigger, error });
    }
  };

  return { askUserFeedback, askUserFeedbackIfPossible };
}
