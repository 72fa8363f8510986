import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import { useFlag } from '#/hooks/remote-config/useFlag';
import { WorldCupQuizEnabledAtom } from '#/states/MusicQuiz/worldCupAtoms';

export const useWorldCupQuizFeatureFlag = () => ({
  isWorldCupQuizEnabled: useFlag(WorldCupQuizEnabledAtom, useFirebaseRemoteConfig().isWorldCupQuizEnabled),
});
