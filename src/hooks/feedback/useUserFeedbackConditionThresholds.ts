import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import type { AutomaticFeedbackTrigger } from '#/states/Feedback/feedbackAtoms';

type Thresholds = { [Trigger in AutomaticFeedbackTrigger]?: number };

const DEFAULTS: Thresholds = { collected_n_items: 3, added_n_items_to_grid: 7, n_two_mins_sessions: 5 };

/** How much progress it takes before the person is asked, unless remote configuration says otherwise. */
export function useUserFeedbackConditionThresholds() {
  const remoteConfig = useFirebaseRemoteConfig();
  return {
    async getFeedbackConditionThresholds(): Promise<Thresholds> {
      return { ...DEFAULTS, ...(await remoteConfig.getFeedbackConditionThresholds()) };
    },
  };
}
