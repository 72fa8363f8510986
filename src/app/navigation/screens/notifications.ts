import { lazyScreen, type ScreenList } from '../lazyScreen';

export const notificationsScreens: ScreenList = {
  Notifications: lazyScreen(
    () => import('#/screens/notifications/NotificationsScreen'),
    'NotificationsScreen',
  ),
};
