import { getTranslation } from '#/localization/translator';
import { permissions, type PermissionName } from '#/platform/permissions';
import { offerSettings } from './offerSettings';

export enum Permission {
  Notification,
  MediaLibrary,
  Contacts,
  CameraRoll,
  Location,
}

const KINDS: Record<Permission, { name: PermissionName; word: string }> = {
  [Permission.Notification]: { name: 'notifications', word: 'notification' },
  [Permission.MediaLibrary]: { name: 'mediaLibrary', word: 'media library (music and audio)' },
  [Permission.Contacts]: { name: 'contacts', word: 'contacts' },
  [Permission.CameraRoll]: { name: 'photos', word: 'photos' },
  [Permission.Location]: { name: 'location', word: 'location' },
};

async function isPermissionGranted(kind: Permission) {
  try {
    return (await permissions.status(KINDS[kind].name)).status === 'granted';
  } catch {
    return false;
  }
}

async function doPermissionRequest(kind: Permission) {
  if (await isPermissionGranted(kind)) return true;
  await permissions.request(KINDS[kind].name);
  return isPermissionGranted(kind);
}

const describe = (kind: Permission) =>
  kind === Permission.Notification
    ? {
        title: getTranslation('permissions.alert.notifications.title'),
        message: getTranslation('permissions.alert.notifications.message'),
      }
    : { message: getTranslation('permissions.alert.message', { type: KINDS[kind].word }) };

const offerSettingsFor = (kind: Permission) => void offerSettings(describe(kind));

/** Like `doPermissionRequest`, but a refusal opens an alert that leads to the system's settings. */
async function doPermissionUIRequest(kind: Permission) {
  const isGranted = await doPermissionRequest(kind);
  if (!isGranted) offerSettingsFor(kind);
  return isGranted;
}

const operations = { isPermissionGranted, doPermissionRequest, doPermissionUIRequest, offerSettingsFor };

export const useDevicePermissions = () => operations;
