import {
  VerifyIdentityDocument,
  type VerifyIdentityInput,
  type VerifyIdentityMutation,
} from '#/api/oblune/graphql/generated';
import { isObluneHttpError, ObluneClientErrorType } from '#/api/oblune/oblune-client/errors';
import { LoggerService } from '#/core/logger/LoggerService';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { change, operation } from '#/services/changes/change';

const TIMEOUT_MS = 30_000;

export interface Refusal {
  failureReason: string;
  hasReachedMaxAttempts: boolean;
}

/** Neither verified nor refused: the backend came to no verdict. */
interface Verdict {
  isVerified: boolean;
  refusal?: Refusal;
}

const isOutOfAttempts = (error: unknown) =>
  isObluneHttpError(error) && error.type === ObluneClientErrorType.Profile_VerificationMaxAttemptsReached;

/** Sends a selfie to be compared, and reports how it went. */
export async function checkSelfie(input: VerifyIdentityInput): Promise<Verdict> {
  const report = (properties: Record<string, unknown>) =>
    Analytics.trackEvent(AnalyticsEvent.VERIFICATION_FINISHED, properties);

  let answer: VerifyIdentityMutation;
  try {
    const request = operation(VerifyIdentityDocument, { input }, { timeout: TIMEOUT_MS });
    answer = await change({ of: 'identity', ...request, failure: null });
  } catch (error) {
    const hasReachedMaxAttempts = isOutOfAttempts(error);
    const reason_category = 'transient';
    LoggerService.warn('Verify identity failed', { error, reasonCategory: reason_category });
    report({ result: 'fail', hasReachedMaxAttempts, reason: String(error), reason_category });
    const failureReason = hasReachedMaxAttempts ? 'unknown' : 'transient';
    return { isVerified: false, refusal: { failureReason, hasReachedMaxAttempts } };
  }

  const { isVerified, failureReason } = answer.verifyIdentity;
  const hasReachedMaxAttempts = answer.verifyIdentity.hasReachedMaxAttempts ?? false;
  if (isVerified && !failureReason) {
    Analytics.trackEvent(AnalyticsEvent.VERIFICATION_SUCCESSFUL);
    report({ result: 'success', hasReachedMaxAttempts });
    return { isVerified: true };
  }
  report({
    result: 'fail',
    hasReachedMaxAttempts,
    reason: failureReason ?? 'unknown',
    reason_category: 'ai_failure',
  });
  return { isVerified: false, refusal: failureReason ? { failureReason, hasReachedMaxAttempts } : undefined };
}
