import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { AppNavigationRef } from './AppNavigationRef';
import { openOverTabs } from './openOverTabs';
import type { GeneralParamList, VerificationParamList } from './routes';

interface VerificationTarget<Screen extends keyof VerificationParamList> {
  screen?: Screen;
  /** `push` opens another one over a verification that is open already. */
  action?: 'navigate' | 'push';
  params?: VerificationParamList[Screen];
}

/** Lets the user prove who they are; `params.onSuccess` continues with what required it. */
export function navigateToVerification<Screen extends keyof VerificationParamList = 'GetStarted'>({
  screen = 'GetStarted' as Screen,
  action = 'navigate',
  params,
}: VerificationTarget<Screen> = {}) {
  if (!AppNavigationRef.isReady()) return;
  Analytics.trackEvent(AnalyticsEvent.VERIFICATION_PROCESS_STARTED);
  openOverTabs('Verification', { screen, params } as GeneralParamList['Verification'], action);
}
