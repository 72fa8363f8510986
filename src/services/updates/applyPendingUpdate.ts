import { isBusy } from '#/core/busy';
import { LoggerService } from '#/core/logger/LoggerService';
import { isSystemScreenOpen } from '#/platform/systemScreen';
import { startUpdate } from './startUpdate';

/** Restarts the app on its downloaded update, unless that would cut something off. */
export async function applyPendingUpdate() {
  if (isBusy() || isSystemScreenOpen()) return;
  try {
    await startUpdate();
  } catch (error) {
    LoggerService.warn('OTA reload failed', { error });
  }
}
