import { useAtom, type PrimitiveAtom } from 'jotai';
import { useEffect } from 'react';

import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { remoteConfigService } from '#/services/remote-config/remoteConfigService';

/**
 * Whether a feature is on; false until it is known. Read once: later changes take effect at the next start. What couldn't
 * be read without a connection is read once there is one.
 */
export function useFlag(flagAtom: PrimitiveAtom<boolean | null>, ask: () => Promise<boolean>) {
  const [isEnabled, setIsEnabled] = useAtom(flagAtom);
  const { isOfflineMode } = useOfflineMode();
  useEffect(() => {
    if (isEnabled !== null && (isOfflineMode || remoteConfigService.isInitialized)) return;
    void ask().then(setIsEnabled, () => setIsEnabled(false));
  }, [isEnabled, isOfflineMode, ask, setIsEnabled]);
  return isEnabled === true;
}
