// Monitoring comes first, so that whatever fails later is seen.
import '#/services/monitoring/setupMonitoring';

import { registerRootComponent } from 'expo';

import { AppContainer } from '#/app/AppContainer';
import { markBootTiming } from '#/core/monitoring/onceMarkers';

markBootTiming('boot.js_first_frame');
registerRootComponent(AppContainer);
