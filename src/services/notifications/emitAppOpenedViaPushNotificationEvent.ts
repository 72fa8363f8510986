import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { LoggerService } from '#/core/logger/LoggerService';
import type { PushMessage } from '#/platform/push';
import { isForSomebodyElse } from './isForSomebodyElse';

const CHECK_EVERY_MS = 200;

/** Waits for a listener that can open the push's screen: at a cold start there is none yet. */
export function emitAppOpenedViaPushNotificationEvent(message: PushMessage) {
  if (!AppEventEmitter.hasListeners(Events.APP_OPENED_VIA_PUSH_NOTIFICATION)) {
    setTimeout(() => emitAppOpenedViaPushNotificationEvent(message), CHECK_EVERY_MS);
    return;
  }
  if (isForSomebodyElse(message)) return;
  AppEventEmitter.emitAsync(Events.APP_OPENED_VIA_PUSH_NOTIFICATION, message).catch((error: unknown) =>
    LoggerService.error('Error emitting the push that opened the app', { error }),
  );
}
