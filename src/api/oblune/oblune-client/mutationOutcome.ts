import { LoggerService } from '#/core/logger/LoggerService';
import { getTranslation } from '#/localization/translator';
import { NOT_SUCCESSFUL, ObluneHttpError } from './errors';

/** Refusals that their callers read themselves, because they have words or consequences of their own. */
const READ_BY_CALLERS = new Set([
  'activateProductBlast',
  'activateProfileProductVuviv',
  'deleteUserProfile',
  'generateQuiz',
  'updateProfilePictures',
  'verifyEmail',
]);

/** What they tell has happened already, or was told before: nothing depends on whether it is taken. */
const REPORTS = new Set([
  'adWatched',
  'markStoriesAsSeen',
  'profileView',
  'reportChallengeAction',
  'viewFeedPost',
]);

export const isMutation = (query: string) => query.trimStart().startsWith('mutation');

/** A change that the backend answers with `success: false` did not happen: it fails like any other. */
export function assertAccepted(data: object) {
  for (const [field, answer] of Object.entries(data)) {
    if (answer?.success !== false || READ_BY_CALLERS.has(field)) continue;

    if (REPORTS.has(field)) {
      LoggerService.warn('[ObluneClient] The backend did not accept a report', { field });
    } else {
      throw new ObluneHttpError({
        message: getTranslation('common.errors.tryAgain'),
        extensions: { obluneError: 'MutationError', obluneCode: NOT_SUCCESSFUL, obluneContext: { field } },
      });
    }
  }
}
