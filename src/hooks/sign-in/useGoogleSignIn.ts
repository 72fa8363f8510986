import { LoggerService } from '#/core/logger/LoggerService';
import { GOOGLE_WEB_API_CLIENT_ID, ServiceSettings } from '#/core/settings/buildConstants';
import { googleSignIn as phone, GoogleSignInError } from '#/platform/google-sign-in';
import { failureDetails, logKnownFailure } from './providerFailure';
import { readReferral } from './referral';
import { requestIdToken } from './requestIdToken';
import { SignInProvider } from './SignInProvider';
import { useSignIn } from './useSignIn';

const chooseAccount = () =>
  phone
    ? phone.signIn(GOOGLE_WEB_API_CLIENT_ID)
    : requestIdToken({
        provider: SignInProvider.GOOGLE,
        authorizationUrl: ServiceSettings.googleAuthorizationUrl,
        clientId: GOOGLE_WEB_API_CLIENT_ID,
      });

/** Logs why the phone could not offer accounts, and returns whether the caller has to handle it. */
function reportPhoneFailure({ reason }: GoogleSignInError) {
  if (reason === 'no-play-services') {
    LoggerService.error('Google Play services not available or outdated');
    return true;
  }
  LoggerService.warn(
    reason === 'in-progress'
      ? 'Google sign-in operation is already in progress'
      : 'Google sign-in failed: no presenting view controller found. User can retry.',
  );
  return false;
}

/** The whole way from choosing an account to the first screen. */
export function useGoogleSignIn() {
  const { googleSignIn } = useSignIn();

  return async () => {
    // Read first, because coming back from the provider's page is a link that opens the app as well.
    const referral = readReferral();
    try {
      const account = await chooseAccount();
      if (!account) return;
      if (!account.idToken) throw new Error('No Google idToken');
      await googleSignIn({ credential: account.idToken, email: account.email ?? '', ...referral });
      await phone?.signOut();
    } catch (error) {
      if (error instanceof GoogleSignInError) {
        if (reportPhoneFailure(error)) throw error;
        return;
      }
      if (logKnownFailure(SignInProvider.GOOGLE, error)) throw error;
      LoggerService.error('Error doing google sign-in', failureDetails(error));
    }
  };
}
