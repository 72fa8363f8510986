import { Mutex } from 'async-mutex';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { LoggerService } from '#/core/logger/LoggerService';
import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { DeviceStorage } from '#/core/storage/stores';
import { push } from '#/platform/push';

/** Remembered, since it takes a connection and the app may be closed meanwhile. */
const IS_TO_BE_GIVEN_UP = 'IsPushTokenToBeGivenUp';

const mutex = new Mutex();

const giveUpLastToken = () =>
  mutex.runExclusive(async () => {
    if (!DeviceStorage.getString(IS_TO_BE_GIVEN_UP)) return;
    await push.giveUpToken();
    DeviceStorage.delete(IS_TO_BE_GIVEN_UP);
  });

/** Whoever uses this phone next gets no notifications of somebody who has left. */
export async function giveUpPushDevice() {
  DeviceStorage.set(IS_TO_BE_GIVEN_UP, 'true');
  try {
    await giveUpLastToken();
  } catch (error) {
    LoggerService.warn('[Notifications] The push token will be given up later', { error });
  }
}

/** Tells the backend where this person's notifications go. */
export async function registerPushDevice() {
  const session = currentSession();
  try {
    await giveUpLastToken();
    if (ObluneClient.getTokens() === null) return;
    const fcmToken = await push.deviceToken();
    if (isCurrentSession(session)) await ObluneClient.registerUserDeviceToken({ fcmToken });
  } catch (error) {
    LoggerService.error('Error registering FCM token: ', { error });
  }
}
