import { useAtom } from 'jotai';
import { useEffect } from 'react';

import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import { ObluneSocialHandleAtom } from '#/states/MusicQuiz/quizShareAtoms';

/** The handle by which people tag the app elsewhere. Requested until there is one. */
export function useObluneSocialHandle() {
  const [obluneSocialHandle, setHandle] = useAtom(ObluneSocialHandleAtom);
  const { getSocialHandle } = useFirebaseRemoteConfig();
  useEffect(() => {
    if (obluneSocialHandle !== null) return;
    void getSocialHandle().then(
      (handle) => handle && setHandle(handle.replace(/^@/, '')),
      () => {},
    );
  }, [obluneSocialHandle, getSocialHandle, setHandle]);
  return { obluneSocialHandle };
}
