import { useCallback, useEffect, useState } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { useAppReopened } from '#/hooks/app-state/useAppState';
import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';

/** Reads the remote flag at the start and on every return to the foreground. */
export function useMaintenanceMode() {
  const [isMaintenanceMode, setIsMaintenanceMode] = useState(false);
  const { isMaintenanceModeEnabled } = useFirebaseRemoteConfig();

  const read = useCallback(() => {
    void isMaintenanceModeEnabled().then((isEnabled) => {
      LoggerService.debug(`Maintenance mode: ${isEnabled ? 'ON' : 'OFF'}`);
      setIsMaintenanceMode(isEnabled);
    });
  }, [isMaintenanceModeEnabled]);

  useEffect(read, [read]);
  useAppReopened(read);
  return { isMaintenanceMode };
}
