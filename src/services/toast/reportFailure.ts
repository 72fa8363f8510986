import { SessionEndedError } from '#/api/oblune/oblune-client/errors';
import { LoggerService } from '#/core/logger/LoggerService';
import { getTranslation } from '#/localization/translator';
import { isAuthenticated } from '#/states/User/userAtoms';
import { showErrorToast } from './systemToasts';

/** What a change does when it has failed: a record for us, and words for the person. */
export function reportFailure(
  record: string,
  context: { error: unknown; [field: string]: unknown },
  text = getTranslation('common.errors.tryAgain'),
) {
  // Signing out ends what is on its way, and nobody waits for it any more.
  if (context.error instanceof SessionEndedError) return;
  LoggerService.error(record, context);
  if (isAuthenticated()) showErrorToast(text);
}
