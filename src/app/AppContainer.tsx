import { Suspense, useEffect, useState } from 'react';

import { setClientDelegate } from '#/api/oblune/oblune-client/clientDelegate';
import { LoggerService } from '#/core/logger/LoggerService';
import { markBootTiming } from '#/core/monitoring/onceMarkers';
import { onQueryError } from '#/core/query/queryClient';
import { useAppClosed } from '#/hooks/app-state/useAppState';
import { retryAfterVerification } from '#/hooks/verification/retryAfterVerification';
import { navigateToAccountSuspended } from '#/navigation/navigateTo';
import { dismissDialogs } from '#/platform/dialogs/dialogQueue';
import { loadFonts } from '#/platform/fonts';
import { splash } from '#/platform/splash';
import { countStart, endStart } from '#/platform/startLink';
import { updates, useUpdates } from '#/platform/updates';
import { Analytics } from '#/services/analytics/Analytics';
import { remoteConfigService } from '#/services/remote-config/remoteConfigService';
import { forgetUserWithoutSession } from '#/services/session/session';
import { applyPendingUpdate } from '#/services/updates/applyPendingUpdate';
import { MainNavigator } from './start-up/MainNavigator';
import { SuspenseAppProvider } from './SuspenseAppProvider';

splash.keep();
loadFonts();
void Analytics.initialize();
// The splash waits for its answer, which can be on its way while the app is drawn.
void remoteConfigService.initialize();
setClientDelegate({ onDeviceBanned: (userIdentifier) => navigateToAccountSuspended({ userIdentifier }) });
onQueryError(retryAfterVerification);
forgetUserWithoutSession();

export function AppContainer() {
  // Before any screen asks.
  useState(countStart);
  useEffect(
    () => () => {
      endStart();
      // Questions about what has gone would lie over the new screens.
      void dismissDialogs();
    },
    [],
  );
  useBackgroundOTAUpdates();

  return (
    <Suspense fallback={null}>
      <SuspenseAppProvider>
        <MainNavigator />
      </SuspenseAppProvider>
    </Suspense>
  );
}

/** A downloaded update starts the next time the app leaves the foreground with nothing going on. */
function useBackgroundOTAUpdates() {
  const { isUpdatePending, checkError, downloadError } = useUpdates();

  useEffect(() => markBootTiming('boot.ota_resolved'), []);

  useEffect(() => {
    if (checkError) LoggerService.warn('OTA check failed', { error: checkError });
    if (downloadError) LoggerService.warn('OTA download failed', { error: downloadError });
  }, [checkError, downloadError]);

  useAppClosed(applyPendingUpdate, updates.isEnabled && isUpdatePending);
}
