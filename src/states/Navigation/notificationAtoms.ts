import { atomWithQuery } from 'jotai-tanstack-query';

import { queryClient } from '#/core/query/queryClient';
import { atomWithStorage } from '#/core/storage/atomWithStorage';
import { permissions, type PermissionStatus } from '#/platform/permissions';

/** What the person answered when the app asked whether it may notify. */
export const notificationsPermissionAtom = atomWithStorage<PermissionStatus>(
  'notificationsPermissionAtom',
  'undetermined',
);

const PERMISSION_KEY = ['NotificationPermission'];

/** What the device allows at present; the person can change it in the system's settings at any time. */
export const NotificationPermissionAtom = atomWithQuery(() => ({
  queryKey: PERMISSION_KEY,
  queryFn: async () => {
    const state = await permissions.status('notifications');
    return { ...state, granted: state.status === 'granted' };
  },
}));

/** For the return to the app: the person may come from the system's settings. */
export const rereadNotificationPermission = () => queryClient.refetchQueries({ queryKey: PERMISSION_KEY });
