import { useEffect, useEffectEvent, type PropsWithChildren } from 'react';

import {
  useGetProfileMessagesTotalsQuery,
  type GetProfileMessagesTotalsQuery,
} from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { useAppReopened } from '#/hooks/app-state/useAppState';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { useFirebaseMessaging } from '#/hooks/notifications/useFirebaseMessaging';
import { useInAppNotification } from '#/hooks/notifications/useInAppNotification';
import { NotificationContext } from '#/hooks/notifications/useNotificationContext';
import { useIsNotificationsPermissionGranted } from '#/hooks/notifications/useIsNotificationsPermissionGranted';
import { useRefreshNews } from '#/hooks/notifications/useRefreshNews';
import { useActiveProfileId, useUserId } from '#/hooks/user/useUser';
import { isOpen } from '#/navigation/openInTab';
import { transformServerNavigation } from '#/navigation/transformServerNavigation';
import { push, type PushMessage } from '#/platform/push';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { chatOfMessage } from '#/services/notifications/chatOfMessage';
import { emitAppOpenedViaPushNotificationEvent } from '#/services/notifications/emitAppOpenedViaPushNotificationEvent';
import { isForSomebodyElse } from '#/services/notifications/isForSomebodyElse';
import { registerPushDevice } from '#/services/notifications/pushDevice';

/** Listens to every push, and knows whether the notification centre holds something unseen. */
export function NotificationProvider({ children }: PropsWithChildren) {
  const userId = useUserId();
  const profileId = useActiveProfileId();
  const { requestNotificationsPermission } = useFirebaseMessaging();
  const { displayNotification } = useInAppNotification();
  const refreshNews = useRefreshNews();

  const counted = { profileId: profileId ?? 0 };
  const queryKey = operationKey('GetProfileMessagesTotals', counted);
  const { data: hasUnseenNotification = false } = useGetProfileMessagesTotalsQuery(counted, {
    enabled: profileId !== undefined,
    // Nothing above catches what a malformed answer would throw here.
    select: ({ totals }) => totals.new > 0,
  });
  const lookForNews = () => void queryClient.invalidateQueries({ queryKey });
  useAppReopened(lookForNews);

  const showMessage = useEffectEvent((message: PushMessage) => {
    // What is on its way to somebody who has signed out is for nobody else.
    if (userId === null || isForSomebodyElse(message)) return;
    const target = transformServerNavigation(message.data);
    const chatChannelExternalId = chatOfMessage(message);
    Analytics.trackEvent(AnalyticsEvent.PUSH_NOTIFICATION_RECEIVED_FOREGROUND, {
      notification_type: message.data.notificationType,
      screen: message.data.screen,
    });
    refreshNews(target);
    // Messages have their own tab and their own count.
    if (!chatChannelExternalId) lookForNews();
    const isReadAlready = chatChannelExternalId && isOpen('Channel', { chatChannelExternalId });
    if (!isReadAlready) displayNotification(message);
  });

  useEffect(() => {
    void push.takeInitialMessage().then((message) => {
      if (message) emitAppOpenedViaPushNotificationEvent(message);
    });
    const subscriptions = [
      push.onOpened(emitAppOpenedViaPushNotificationEvent),
      push.onForegroundMessage((message) => showMessage(message)),
      push.onTokenRefresh(registerPushDevice),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, []);

  const { isOfflineMode } = useOfflineMode();
  const isGranted = useIsNotificationsPermissionGranted(false);
  useEffect(() => {
    if (isGranted && !isOfflineMode) void registerPushDevice();
  }, [profileId, isOfflineMode, isGranted]);

  const clearUnseenNotification = () => {
    // A count that is still under way is from before.
    void queryClient.cancelQueries({ queryKey });
    queryClient.setQueryData<GetProfileMessagesTotalsQuery>(
      queryKey,
      (before) => before && { totals: { ...before.totals, new: 0 } },
    );
  };

  return (
    <NotificationContext
      value={{ hasUnseenNotification, clearUnseenNotification, requestNotificationsPermission }}
    >
      {children}
    </NotificationContext>
  );
}
