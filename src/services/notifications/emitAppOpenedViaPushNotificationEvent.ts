import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { LoggerService } from '#/core/logger/LoggerService';
import type { PushMessage } from '#/platform/push';
import { isForSomebodyElse } from './isForSomebodyElse';

/** The screens listen for as long as the app runs, and before it asks for the push that started it. */
export function emitAppOpenedViaPushNotificationEvent(message: PushMessage) {
  if (isForSomebodyElse(message)) return;
  AppEventEmitter.emitAsync(Events.APP_OPENED_VIA_PUSH_NOTIFICATION, message).catch((error: unknown) =>
    LoggerService.error('Error emitting the push that opened the app', { error }),
  );
}
