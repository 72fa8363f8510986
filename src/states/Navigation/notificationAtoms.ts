import { atomWithQuery } from 'jotai-tanstack-query';

import { atomWithStorage } from '#/core/storage/atomWithStorage';
import { permissions, type PermissionStatus } from '#/platform/permissions';

/** What the person answered when the app asked whether it may notify. */
export const notificationsPermissionAtom = atomWithStorage<PermissionStatus>(
  'notificationsPermissionAtom',
  'undetermined',
);

/** What the device allows at present; the person can change it in the system's settings at any time. */
export const NotificationPermissionAtom = atomWithQuery(() => ({
  queryKey: ['NotificationPermission'],
  queryFn: async () => {
    const state = await permissions.status('notifications');
    return { ...state, granted: state.status === 'granted' };
  },
}));

export const HasUnseenNotificationAtom = atomWithStorage('HasUnseenNotification', false);
