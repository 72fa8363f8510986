import { useEffect } from 'react';

import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { useNavigateFirebaseMessages } from '#/hooks/notifications/useNavigateFirebaseMessages';
import { UseNavigationUtils } from '#/navigation/UseNavigationUtils';
import { trackFirebaseRemoteMessage } from '#/services/analytics/retentionAnalytics';

/** A push that opened the app leads to its screen, once there are screens. */
export function useOpenPushedScreen() {
  const { firebaseMessageNavigate } = useNavigateFirebaseMessages();

  useEffect(
    () =>
      AppEventEmitter.on(Events.APP_OPENED_VIA_PUSH_NOTIFICATION, async (message) => {
        await UseNavigationUtils.waitForNavigationRef();
        trackFirebaseRemoteMessage(message);
        await firebaseMessageNavigate(message);
      }),
    [firebaseMessageNavigate],
  );
}
