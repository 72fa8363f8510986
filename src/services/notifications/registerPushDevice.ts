import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { LoggerService } from '#/core/logger/LoggerService';
import { push } from '#/platform/push';

/** Tells the backend where this person's notifications go. */
export async function registerPushDevice(fcmToken?: string) {
  if (ObluneClient.getTokens() === null) return;
  try {
    await ObluneClient.registerUserDeviceToken({ fcmToken: fcmToken ?? (await push.deviceToken()) });
  } catch (error) {
    LoggerService.error('Error registering FCM token: ', { error });
  }
}
