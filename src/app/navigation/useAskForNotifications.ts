import { useEffect, useEffectEvent, useState } from 'react';

import { useNotificationContext } from '#/hooks/notifications/useNotificationContext';
import { permissions } from '#/platform/permissions';

/**
 * Onboarding asks on the phone where somebody signs up. Who signs in on another one is asked here, once. Returns whether
 * that is over.
 */
export function useAskForNotifications() {
  const { requestNotificationsPermission } = useNotificationContext();
  const [isOver, setIsOver] = useState(false);
  const ask = useEffectEvent(async () => {
    const { status, canAskAgain } = await permissions.status('notifications');
    if (status !== 'granted' && canAskAgain) await requestNotificationsPermission();
  });
  useEffect(() => void ask().finally(() => setIsOver(true)), []);
  return isOver;
}
