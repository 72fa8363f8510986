import {
  VerifyIdentityDocument,
  type VerifyIdentityInput,
  type VerifyIdentityMutation,
} from '#/api/oblune/graphql/generated';
import { isObluneHttpError, ObluneClientErrorType } from '#/api/oblune/oblune-client/errors';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { change, operation } from '#/services/changes/change';
import { fetchAuthenticatedUser } from '#/services/session/session';
import { ActiveProfile } from '#/states/User/userAtoms';
import { formatDateOfBirth } from '#/transformers/formatting/moments';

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

/** Whether the profile is what a selfie that is accepted makes of it. */
function isAccepted({ ageMatchDateOfBirth: day }: VerifyIdentityInput) {
  const profile = AppAtomStore.get(ActiveProfile);
  const hasBirthday = !day || (!!profile?.birthday && formatDateOfBirth(profile.birthday) === day);
  return !!profile?.isVerified && hasBirthday;
}

async function sendSelfie(input: VerifyIdentityInput): Promise<VerifyIdentityMutation['verifyIdentity']> {
  const wasAccepted = isAccepted(input);
  const answer = await change({
    of: 'identity',
    ...operation(VerifyIdentityDocument, { input }, { timeout: TIMEOUT_MS }),
    onlyByPress: true,
    async findOut() {
      await fetchAuthenticatedUser();
      return !wasAccepted && isAccepted(input) ? { verifyIdentity: { isVerified: true } } : undefined;
    },
    // An answer that is on its way since before would still call the user unverified.
    refresh: () => queryClient.invalidateQueries({ queryKey: [InvalidateQueryKeys.GetAuthenticatedUser] }),
    failure: null,
  });
  return answer.verifyIdentity;
}

export async function checkSelfie(input: VerifyIdentityInput): Promise<Verdict> {
  const report = (properties: Record<string, unknown>) =>
    Analytics.trackEvent(AnalyticsEvent.VERIFICATION_FINISHED, properties);

  let answer: Awaited<ReturnType<typeof sendSelfie>>;
  try {
    answer = await sendSelfie(input);
  } catch (error) {
    const hasReachedMaxAttempts = isOutOfAttempts(error);
    const reason_category = 'transient';
    LoggerService.warn('Verify identity failed', { error, reasonCategory: reason_category });
    report({ result: 'fail', hasReachedMaxAttempts, reason: String(error), reason_category });
    const failureReason = hasReachedMaxAttempts ? 'unknown' : 'transient';
    return { isVerified: false, refusal: { failureReason, hasReachedMaxAttempts } };
  }

  const { failureReason } = answer;
  const hasReachedMaxAttempts = answer.hasReachedMaxAttempts ?? false;
  if (answer.isVerified && !failureReason) {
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
