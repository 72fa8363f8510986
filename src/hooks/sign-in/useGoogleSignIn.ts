import { LoggerService } from '#/core/logger/LoggerService';
import { GOOGLE_WEB_API_CLIENT_ID, ServiceSettings } from '#/core/settings/buildConstants';
import { failureDetails, logKnownFailure } from './providerFailure';
import { readReferral } from './referral';
import { requestIdToken } from './requestIdToken';
import { SignInProvider } from './SignInProvider';
import { useSignIn } from './useSignIn';

/** The whole way from the choice of an account to the first screen. */
export function useGoogleSignIn() {
  const { googleSignIn } = useSignIn();

  return async () => {
    // Read first, because coming back from the provider's page is a link that opens the app as well.
    const referral = readReferral();
    try {
      const account = await requestIdToken({
        provider: SignInProvider.GOOGLE,
        authorizationUrl: ServiceSettings.googleAuthorizationUrl,
        clientId: GOOGLE_WEB_API_CLIENT_ID,
      });
      if (!account) return;
      await googleSignIn({ credential: account.idToken, email: account.email ?? '', ...referral });
    } catch (error) {
      if (logKnownFailure(SignInProvider.GOOGLE, error)) throw error;
      LoggerService.error('Error doing google sign-in', failureDetails(error));
    }
  };
}
