import { away } from '#/platform/app-state/awayStandIn';
import { actionSheet } from '#/platform/dialogs';
import { permissionStandIn } from '#/platform/permissions/standIn';
import type { PermissionName } from '#/platform/permissions/types';

const LABELS: Record<PermissionName, string> = {
  notifications: 'Notifications',
  photos: 'Photos and videos',
  camera: 'Camera',
  location: 'Location',
  mediaLibrary: 'Music and audio',
  contacts: 'Contacts',
};

/** Stands in for the app's page in a phone's settings: a press turns a permission on or off. */
export async function showSettingsPage() {
  away.set(true);
  const { names, state, answer } = permissionStandIn;
  for (;;) {
    const choice = await actionSheet({
      title: 'Settings',
      message: 'What Oblune may use on this device',
      options: [
        ...names.map((name) => `${LABELS[name]}: ${state(name).status === 'granted' ? 'on' : 'off'}`),
        'Back to Oblune',
      ],
      cancelIndex: names.length,
    });
    const name = choice === null ? undefined : names[choice];
    if (!name) break;
    answer(name, state(name).status !== 'granted');
  }
  away.set(false);
}
