import { LoggerService } from '#/core/logger/LoggerService';
import { isUntold } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { getTranslation } from '#/localization/translator';
import { UserIdAtom } from '#/states/User/userAtoms';
import { showErrorToast } from './systemToasts';

let last: { record: string; withdraw?(): void } | null = null;

/** Handles a failed change: a log record for us, and a message for the person unless it is null. */
export function reportFailure(
  record: string,
  context: { error: unknown; [field: string]: unknown },
  text: string | null = getTranslation('common.errors.tryAgain'),
) {
  // Signing out aborts pending changes, and nobody waits for them any more.
  if (isUntold(context.error)) return;
  LoggerService.error(record, context);
  const isSomebodyThere = AppAtomStore.get(UserIdAtom) !== null;
  if (text !== null && isSomebodyThere) last = { record, withdraw: showErrorToast(text) };
}

/** Whoever tries the same again has read what went wrong. */
export function withdrawFailure(record: string) {
  if (last?.record !== record) return;
  last.withdraw?.();
  last = null;
}
