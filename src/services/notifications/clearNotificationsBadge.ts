import { LoggerService } from '#/core/logger/LoggerService';
import { push } from '#/platform/push';

export async function clearNotificationsBadge() {
  try {
    await push.setBadge(0);
  } catch (error) {
    LoggerService.error('clearNotificationsBadge', { error });
  }
}
