import { isAxiosError, type AxiosError } from 'axios';

import { LoggerService } from '#/core/logger/LoggerService';
import type { SignInProvider } from './SignInProvider';

const SLOW_NETWORK = 'The user probably has no or very slow internet connection.';

function explain({ response, message }: AxiosError) {
  if (response?.status === 401) return 'not authorized.';
  if (response?.status === 403) return 'request blocked. This usually happens for suspicious traffic.';
  if (message === 'Network Error') return `failed due to network error. ${SLOW_NETWORK}`;
  if (/timeout/i.test(message)) return `failed due to a timeout error. ${SLOW_NETWORK}`;
  return null;
}

/** What may be logged of a failed sign-in: nothing that was sent. */
export function failureDetails(error: unknown) {
  const { message, code } = (error ?? {}) as { message?: string; code?: string };
  return { status: isAxiosError(error) ? error.response?.status : undefined, code, message };
}

/** Logs a failure that has a known reason, and says whether it was one. */
export function logKnownFailure(provider: SignInProvider, error: unknown) {
  const reason = isAxiosError(error) ? explain(error) : null;
  if (reason) LoggerService.warn(`${provider} Sign-in ${reason}`, failureDetails(error));
  return reason !== null;
}
