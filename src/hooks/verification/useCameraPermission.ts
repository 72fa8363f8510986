import { useCallback, useRef, useState } from 'react';

import { offerSettings } from '#/hooks/permissions/offerSettings';
import { getTranslation } from '#/localization/translator';
import { permissions } from '#/platform/permissions';

/** Asks for the camera; a refusal is answered with the way to the system's settings. */
export function useCameraPermission() {
  const [isPermissionGranted, setIsPermissionGranted] = useState(false);
  const isAsking = useRef(false);

  const requestCameraPermission = useCallback(async () => {
    // The system's dialog takes the app out of the foreground, and returning would ask again.
    if (isAsking.current) return;
    isAsking.current = true;
    const isGranted = (await permissions.request('camera')).status === 'granted';
    setIsPermissionGranted(isGranted);
    if (!isGranted) {
      await offerSettings({ message: getTranslation('permissions.alert.message', { type: 'camera' }) });
    }
    isAsking.current = false;
  }, []);

  return { isPermissionGranted, requestCameraPermission };
}
