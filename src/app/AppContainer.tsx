import { Suspense, useCallback, useEffect } from 'react';

import { setClientDelegate } from '#/api/oblune/oblune-client/clientDelegate';
import { isBusy } from '#/core/busy';
import { LoggerService } from '#/core/logger/LoggerService';
import { markBootTiming } from '#/core/monitoring/onceMarkers';
import { onQueryError } from '#/core/query/queryClient';
import { useAppClosed } from '#/hooks/app-state/useAppState';
import { retryAfterVerification } from '#/hooks/verification/retryAfterVerification';
import { navigateToAccountSuspended } from '#/navigation/navigateTo';
import { loadFonts } from '#/platform/fonts';
import { splash } from '#/platform/splash';
import { reload, updates, useUpdates } from '#/platform/updates';
import { Analytics } from '#/services/analytics/Analytics';
import { Color } from '#/theme/Color';
import { MainNavigator } from './start-up/MainNavigator';
import { SuspenseAppProvider } from './SuspenseAppProvider';

const RELOAD_SCREEN_OPTIONS = {
  backgroundColor: Color.BLACK,
  image: require('#/assets/images/reload_logo.png'),
  imageResizeMode: 'contain',
  imageFullScreen: false,
  fade: true,
} as const;

splash.keep();
loadFonts();
void Analytics.initialize();
setClientDelegate({ onDeviceBanned: (userIdentifier) => navigateToAccountSuspended({ userIdentifier }) });
onQueryError(retryAfterVerification);

export function AppContainer() {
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

  const applyUpdate = useCallback(async () => {
    if (isBusy()) return;
    try {
      await reload({ reloadScreenOptions: RELOAD_SCREEN_OPTIONS });
    } catch (error) {
      LoggerService.warn('OTA reload failed', { error });
    }
  }, []);
  useAppClosed(applyUpdate, updates.isEnabled && isUpdatePending);
}
