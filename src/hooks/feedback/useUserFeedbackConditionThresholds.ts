import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import type { FeedbackTrigger } from '#/states/Feedback/feedbackAtoms';

type Thresholds = { [Trigger in FeedbackTrigger]?: number };

const DEFAULTS: Thresholds = { collected_n_items: 3, added_n_items_to_grid: 7, n_two_mins_sessions: 5 };

/** From how much progress on the person is asked. */
export function useUserFeedbackConditionThresholds() {
  const remoteConfig = useFirebaseRemoteConfig();
  return {
    async getFeedbackConditionThresholds(): Promise<Thresholds> {
      return { ...DEFAULTS, ...(await remoteConfig.getFeedbackConditionThresholds()) };
    },
  };
}
