import { createContext, useContext } from 'react';

interface NotificationState {
  /** Something arrived since the person last looked at the notification centre. */
  hasUnseenNotification: boolean;
  clearUnseenNotification(): void;
  /** Resolves to whether the app may notify. */
  requestNotificationsPermission(): Promise<boolean>;
}

export const NotificationContext = createContext<NotificationState>({
  hasUnseenNotification: false,
  clearUnseenNotification() {},
  requestNotificationsPermission: async () => false,
});

export const useNotificationContext = () => useContext(NotificationContext);
