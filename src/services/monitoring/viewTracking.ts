import type { NavigationContainerRef } from '@react-navigation/native';

import { monitoring } from '#/platform/monitoring';
import { datadogSdkReady } from './setupMonitoring';

interface Navigation extends Pick<NavigationContainerRef<any>, 'addListener' | 'getCurrentRoute'> {}

/** Reports each screen shown as a view of the monitoring session. */
export async function startViewTracking(navigation: Navigation) {
  try {
    await datadogSdkReady;
  } catch {
    return;
  }
  let shown: string | undefined;
  const report = () => {
    const name = navigation.getCurrentRoute()?.name;
    if (!name || name === shown) return;
    shown = name;
    monitoring.startView(name);
  };
  report();
  navigation.addListener('state', report);
}
