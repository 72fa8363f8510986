import { useAtom } from 'jotai';
import { useEffect } from 'react';

import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import { DspProvidersEnabledAtom } from '#/states/MusicServices/musicServicesAtoms';

/** Whether people can connect music services; false until it is known. */
export function useDspProvidersEnabledFF() {
  const [isEnabled, setIsEnabled] = useAtom(DspProvidersEnabledAtom);
  const { isDspProvidersEnabled } = useFirebaseRemoteConfig();

  useEffect(() => {
    if (isEnabled === null) void isDspProvidersEnabled().then(setIsEnabled);
  }, [isEnabled, isDspProvidersEnabled, setIsEnabled]);

  return { isDspProvidersEnabled: isEnabled ?? false };
}
