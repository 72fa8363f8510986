import {
  DspConnectionProvider,
  GenerateAppleMusicDeveloperTokenDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { getTranslation } from '#/localization/translator';
import { alert } from '#/platform/dialogs';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { appleMusic, NO_SUBSCRIPTION } from '#/services/music-services/appleMusic';
import { AuthorisationError } from '#/services/music-services/askOnServicePage';
import { showErrorToast } from '#/services/toast/systemToasts';

async function generateDeveloperToken() {
  const { generateAppleMusicDeveloperToken } = await obluneFetch(GenerateAppleMusicDeveloperTokenDocument)();
  return generateAppleMusicDeveloperToken.token;
}

/** Null when somebody else has signed in by the time the token is there: it is theirs who was asked. */
async function inOneSession(request: (developerToken: string) => Promise<string | null>) {
  const session = currentSession();
  const token = await request(await generateDeveloperToken());
  return isCurrentSession(session) ? token : null;
}

/** Asks the person on Apple Music's page; null when nothing came of it, which has then been told. */
export async function connectAppleMusic() {
  const session = currentSession();
  try {
    return await inOneSession(appleMusic.requestUserToken);
  } catch (error) {
    if (!isCurrentSession(session)) return null;
    if (error instanceof AuthorisationError && error.code === NO_SUBSCRIPTION) {
      // The attempt is over; whoever closes the notice can start the next one at once.
      void alert({
        title: getTranslation('dsp.appleMusic.noSubscription.title'),
        message: getTranslation('dsp.appleMusic.noSubscription.message'),
      });
      return null;
    }
    LoggerService.warn('Failed to connect Apple Music', { error });
    Analytics.trackEvent(AnalyticsEvent.DSP_CONNECT_FAILED, {
      provider: DspConnectionProvider.AppleMusic,
      reason: 'token_fetch_failed',
    });
    showErrorToast(getTranslation('common.errors.tryAgain'));
    return null;
  }
}

/** Null when Apple Music wants to see the person first. */
export async function requestUserTokenSilently() {
  try {
    return await inOneSession(appleMusic.renewUserToken);
  } catch (error) {
    LoggerService.warn('Failed to renew the Apple Music token', { message: (error as Error).message });
    return null;
  }
}
