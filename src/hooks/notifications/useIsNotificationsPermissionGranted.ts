import { useCallback, useEffect, useState } from 'react';

import { useAppReopened } from '#/hooks/app-state/useAppState';
import { Permission, useDevicePermissions } from '#/hooks/permissions/useDevicePermissions';

/** Counts as granted until the first check has finished, so that no warning flashes up, unless told otherwise. */
export function useIsNotificationsPermissionGranted(untilChecked = true) {
  const [isGranted, setIsGranted] = useState(untilChecked);
  const { isPermissionGranted } = useDevicePermissions();

  const check = useCallback(
    () => void isPermissionGranted(Permission.Notification).then(setIsGranted),
    [isPermissionGranted],
  );
  useEffect(check, [check]);
  useAppReopened(check);
  return isGranted;
}
