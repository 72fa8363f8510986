import { AppConstants } from '#/core/settings/AppConstants';

/**
 * Whether the backend makes a change once, however often it comes with the same id. Otherwise nothing goes a second time by
 * itself that would then be there twice: whoever asked for it decides.
 */
export const repeatsChanges = () => AppConstants.repeatsChanges === 'true';
