import { useAtom } from 'jotai';
import { useEffect } from 'react';

import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import { WorldCupQuizEnabledAtom } from '#/states/MusicQuiz/worldCupAtoms';

/** Whether the event is on. Read once: later changes take effect at the next start. */
export function useWorldCupQuizFeatureFlag() {
  const [isEnabled, setIsEnabled] = useAtom(WorldCupQuizEnabledAtom);
  const { isWorldCupQuizEnabled: ask } = useFirebaseRemoteConfig();

  useEffect(() => {
    if (isEnabled === null) void ask().then(setIsEnabled, () => setIsEnabled(false));
  }, [isEnabled, ask, setIsEnabled]);

  return { isWorldCupQuizEnabled: isEnabled === true };
}
