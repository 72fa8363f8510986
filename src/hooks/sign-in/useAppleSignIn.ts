import { LoggerService } from '#/core/logger/LoggerService';
import { ServiceSettings } from '#/core/settings/buildConstants';
import { appInfo } from '#/platform/app-info';
import { failureDetails, logKnownFailure } from './providerFailure';
import { readReferral } from './referral';
import { requestIdToken } from './requestIdToken';
import { SignInProvider } from './SignInProvider';
import { useSignIn } from './useSignIn';

/** The same as with Google, for devices that offer it. */
export function useAppleSignIn() {
  const { appleSignIn } = useSignIn();

  return async () => {
    const referral = readReferral();
    try {
      const account = await requestIdToken({
        provider: SignInProvider.APPLE,
        authorizationUrl: ServiceSettings.appleAuthorizationUrl,
        clientId: appInfo.applicationId,
      });
      if (!account) {
        LoggerService.debug('user cancelled the login flow');
        return;
      }
      const { idToken: identityToken, userId: user, email } = account;
      await appleSignIn({ credential: { user, identityToken, email }, ...referral });
    } catch (error) {
      if (!logKnownFailure(SignInProvider.APPLE, error)) {
        LoggerService.error('Apple login failed', failureDetails(error));
      }
      throw error;
    }
  };
}
