import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import { useFlag } from '#/hooks/remote-config/useFlag';
import { WorldCupQuizEnabledAtom } from '#/states/MusicQuiz/worldCupAtoms';

/** Whether the event is on. */
export const useWorldCupQuizFeatureFlag = () => ({
  isWorldCupQuizEnabled: useFlag(WorldCupQuizEnabledAtom, useFirebaseRemoteConfig().isWorldCupQuizEnabled),
});
