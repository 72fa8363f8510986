import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { Permission, useDevicePermissions } from '#/hooks/permissions/useDevicePermissions';
import { permissions } from '#/platform/permissions';
import { registerPushDevice } from '#/services/notifications/pushDevice';
import { notificationsPermissionAtom } from '#/states/Navigation/notificationAtoms';

export function useFirebaseMessaging() {
  const { doPermissionRequest } = useDevicePermissions();

  /** Asks once. Resolves to whether the app may notify. */
  const requestNotificationsPermission = async () => {
    if ((await permissions.status('notifications')).status === 'granted') {
      void registerPushDevice();
      return true;
    }
    if (AppAtomStore.get(notificationsPermissionAtom) !== 'undetermined') return false;

    try {
      const { status, canAskAgain } = await permissions.request('notifications');
      if (status !== 'granted' && !canAskAgain) return false;
      AppAtomStore.set(notificationsPermissionAtom, status);
      if (status !== 'granted') return false;
      await doPermissionRequest(Permission.Notification);
      void registerPushDevice();
      return true;
    } catch (error) {
      LoggerService.error('Error requesting android permissions: ', { error });
      return false;
    }
  };

  return { requestNotificationsPermission };
}
