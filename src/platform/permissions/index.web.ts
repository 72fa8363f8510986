import { alert } from '#/platform/dialogs';
import { permissionStandIn } from './standIn';
import type { PermissionName, Permissions, PermissionStatus } from './types';

export type { PermissionName, PermissionStatus };

const QUESTIONS: Record<PermissionName, string> = {
  notifications: 'Allow Oblune to send you notifications?',
  mediaLibrary: 'Allow Oblune to access music and audio on this device?',
  contacts: 'Allow Oblune to access your contacts?',
  photos: 'Allow Oblune to access photos and videos on this device?',
  camera: 'Allow Oblune to take pictures?',
  location: 'Allow Oblune to access this device’s location?',
};

/** Asks as a phone's system does, and remembers the answers in the same way. */
export const permissions: Permissions = {
  status: async (name) => permissionStandIn.state(name),
  async request(name) {
    const { status, canAskAgain } = permissionStandIn.state(name);
    if (status !== 'granted' && canAskAgain) {
      const choice = await alert({
        title: QUESTIONS[name],
        buttons: [{ text: 'Allow' }, { text: 'Don’t allow', style: 'cancel' }],
      });
      permissionStandIn.answer(name, choice === 0);
    }
    return permissionStandIn.state(name);
  },
};
