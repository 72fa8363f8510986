import { useAtom } from 'jotai';
import { useEffect } from 'react';

import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import { SnapchatShareEnabledAtom } from '#/states/Sharing/SnapchatShareEnabledAtom';

/** Read once: a change takes effect at the next start. */
export function useSnapchatShareFlagState() {
  const [isEnabled, setIsEnabled] = useAtom(SnapchatShareEnabledAtom);
  const { isSnapchatShareEnabled: read } = useFirebaseRemoteConfig();
  useEffect(() => {
    if (isEnabled === null) void read().then(setIsEnabled);
  }, [isEnabled, read, setIsEnabled]);
  return { isSnapchatShareEnabled: isEnabled === true };
}
