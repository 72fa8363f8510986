import { isAxiosError } from 'axios';

import { isDeviceBannedError, isRefusal } from '#/api/oblune/oblune-client/errors';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { getAuthTokenClaims, userIdOf } from '#/api/oblune/session/accessTokenClaims';
import type { SessionTokens } from '#/api/oblune/session/sessionTokens';
import { LoggerService } from '#/core/logger/LoggerService';
import { useAuth } from '#/hooks/auth/useAuth';
import { navigateToAccountSuspended } from '#/navigation/navigateTo';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { forgetReferral, type Referral } from './referral';
import { SignInProvider } from './SignInProvider';
import { useSignInAttempts, type SignInAttempt } from './useSignInAttempts';
import { useNavigateToUserOpeningScreen } from './useNavigateToUserOpeningScreen';

interface SignUpForm extends Referral {
  email: string;
  password: string;
}

const hasStatus = (error: unknown, status: number) =>
  isAxiosError(error) && error.response?.status === status;

/** When the answer to an earlier sign-up was lost, the account is there and the password is the one typed. */
async function makeAccount({ email, password, ...referral }: SignUpForm) {
  try {
    return await ObluneClient.signUp({ email, password, ...referral });
  } catch (error) {
    if (!isRefusal(error) || isDeviceBannedError(error)) throw error;
    return ObluneClient.login({ email, password }).catch((reason) => {
      if (!hasStatus(error, 409)) throw error;
      throw hasStatus(reason, 401)
        ? Object.assign(new Error(), { code: 'auth/email-already-in-use' })
        : reason;
    });
  }
}

/** Turns credentials into a session. Each operation rejects with the error of the step that failed. */
export function useSignIn() {
  const { clearAuthUser, setAuthUser, refreshAuthUser } = useAuth();
  const { navigateOpeningScreen } = useNavigateToUserOpeningScreen();
  const { beginAttempt } = useSignInAttempts(clearAuthUser);

  /** Says whether the session was opened: tokens that come for an abandoned attempt are not used. */
  const openSession = async (attempt: SignInAttempt, requestTokens: () => Promise<SessionTokens>) => {
    const tokens = await requestTokens();
    if (!attempt.isWanted()) return false;

    const { userId } = getAuthTokenClaims(tokens.accessToken);
    attempt.letIn(userId);
    const lastUserId = userIdOf(ObluneClient.getTokens()?.accessToken);
    // A reset link also opens while somebody else is signed in, whose data must not pass to the next user.
    if (lastUserId && lastUserId !== userId) await clearAuthUser();
    await setAuthUser(tokens);
    const data = await refreshAuthUser();
    if (!attempt.isWanted()) return false;
    if (!data?.user) throw new Error('Your account couldn’t be loaded, please try again');
    return true;
  };

  const signIn = async (
    provider: SignInProvider,
    userIdentifier: string,
    requestTokens: () => Promise<SessionTokens>,
  ) => {
    const attempt = beginAttempt();
    try {
      if (!(await openSession(attempt, requestTokens))) return;
      forgetReferral();
      Analytics.trackEvent(AnalyticsEvent.LANDING_SIGN_IN_COMPLETED, { sign_in_provider: provider });
      await navigateOpeningScreen();
    } catch (error) {
      if (!attempt.isWanted()) return;
      if (!isDeviceBannedError(error)) throw error;
      await navigateToAccountSuspended({ userIdentifier });
    }
  };

  return {
    emailSignIn: (email: string, password: string) =>
      signIn(SignInProvider.EMAIL, email, () => ObluneClient.login({ email, password })),

    googleSignIn: ({ email, ...body }: Referral & { credential: string; email: string }) =>
      signIn(SignInProvider.GOOGLE, email, () => ObluneClient.loginGoogle(body)),

    appleSignIn: (body: Referral & { credential: { user: string; identityToken: string; email?: string } }) =>
      signIn(SignInProvider.APPLE, body.credential.user, () => ObluneClient.loginApple(body)),

    /** Makes the account and its session; `emailSignIn` then leads into the app. */
    async signUp({ email, password, referrer, subs }: SignUpForm) {
      const referralCode = subs?.deep_link_sub1 || referrer;
      if (referralCode) LoggerService.info('[Referral] Signup request', { referralCode });
      await openSession(beginAttempt(), () => makeAccount({ email, password, referrer: referralCode, subs }));
    },
  };
}
