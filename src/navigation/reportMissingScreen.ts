import { LoggerService } from '#/core/logger/LoggerService';
import { getTranslation } from '#/localization/translator';
import { showErrorToast } from '#/services/toast/systemToasts';

/** A route that this version has no screen for, or not at present; the person stays where they are. */
export function reportMissingScreen(name: string) {
  LoggerService.warn('[Navigation] There is no such screen', { name });
  showErrorToast(getTranslation('common.errors.missingScreen'));
}
