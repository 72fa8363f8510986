import { isUserLoggedIn } from '#/api/oblune/session/isUserLoggedIn';
import { LoggerService } from '#/core/logger/LoggerService';
import { useServerLeadNavigation } from '#/hooks/navigation/useServerLeadNavigation';
import { transformServerNavigation } from '#/navigation/transformServerNavigation';
import type { PushMessage } from '#/platform/push';
import { useRefreshNews } from './useRefreshNews';

/** A push and the banner that shows it in the running app lead to the same screen in the same way. */
export function useNavigateFirebaseMessages() {
  const { navigate } = useServerLeadNavigation();
  const refreshNews = useRefreshNews();

  const firebaseMessageNavigate = async (remoteMessage: PushMessage) => {
    try {
      if (!(await isUserLoggedIn())) return;
      const target = transformServerNavigation(remoteMessage.data);
      refreshNews(target);
      await navigate(target);
    } catch (error) {
      LoggerService.error('Failed to navigate to screen', {
        remoteMessage: { id: remoteMessage.id, screen: remoteMessage.data.screen },
        error,
      });
    }
  };

  return { firebaseMessageNavigate, inAppNotificationNavigate: firebaseMessageNavigate };
}
