import { useCallback, useRef, useState } from 'react';

import { getTranslation } from '#/localization/translator';
import { alert } from '#/platform/dialogs';
import { links } from '#/platform/links';
import { permissions } from '#/platform/permissions';

const offerSettings = () =>
  alert({
    title: getTranslation('permissions.alert.title'),
    message: getTranslation('permissions.alert.message', { type: 'camera' }),
    buttons: [{ text: getTranslation('common.cancel'), style: 'cancel' }, { text: 'OK' }],
  });

/** Asks for the camera; a refusal is answered with the way to the system's settings. */
export function useCameraPermission() {
  const [isPermissionGranted, setIsPermissionGranted] = useState(false);
  const isAsking = useRef(false);

  const requestCameraPermission = useCallback(async () => {
    // The system's own dialog takes the app out of the foreground, and its return would ask again.
    if (isAsking.current) return;
    isAsking.current = true;
    const isGranted = (await permissions.request('camera')).status === 'granted';
    setIsPermissionGranted(isGranted);
    const pressed = isGranted ? null : await offerSettings();
    isAsking.current = false;
    if (pressed === 1) await links.openSettings();
  }, []);

  return { isPermissionGranted, requestCameraPermission };
}
