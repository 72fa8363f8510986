// Monitoring comes first, so that it sees whatever fails later.
import '#/services/monitoring/setupMonitoring';

import { registerRootComponent } from 'expo';

import { AppContainer } from '#/app/AppContainer';
import { markBootTiming } from '#/core/monitoring/onceMarkers';
import { testBridge } from '#/platform/test-bridge';
import { freeLeavingViews } from '#/platform/transitions/freeLeavingViews';
import { limitVideoCache } from '#/platform/video/limitVideoCache';

markBootTiming('boot.js_first_frame');
freeLeavingViews();
limitVideoCache();
testBridge.onMissing(() => import('./standIns'));
registerRootComponent(AppContainer);
