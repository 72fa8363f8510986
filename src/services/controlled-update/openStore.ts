import { LoggerService } from '#/core/logger/LoggerService';
import { links } from '#/platform/links';
import { ControlledUpdateUtils } from './ControlledUpdateUtils';

/** Opens the app's page in the store. Never fails. */
export async function openStore() {
  const url = ControlledUpdateUtils.getStoreUrl();
  try {
    if (await links.canOpen(url)) await links.open(url);
    else LoggerService.warn(`Can't handle url: ${url}`);
  } catch (error) {
    LoggerService.error('An error occurred opening URL on useControlledUpdate', { error });
  }
}
