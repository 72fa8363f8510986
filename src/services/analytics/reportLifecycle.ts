import { DeviceStorage } from '#/core/storage/stores';
import { appInfo } from '#/platform/app-info';
import { appState } from '#/platform/app-state';

const LAST_RUN_KEY = 'analyticsLastRun';

type Track = (event: string, properties: Record<string, unknown>) => void;

/** Reports the first run of each version, and whenever the app enters or leaves the foreground. */
export function reportLifecycle(track: Track) {
  const { version, buildNumber: build } = appInfo;
  const run = JSON.stringify([version, build]);
  const lastRun = DeviceStorage.getString(LAST_RUN_KEY);
  if (lastRun !== run) {
    DeviceStorage.set(LAST_RUN_KEY, run);
    if (lastRun) {
      const [previousVersion, previousBuild] = JSON.parse(lastRun);
      track('Application Updated', {
        version,
        build,
        previous_version: previousVersion,
        previous_build: previousBuild,
      });
    } else {
      track('Application Installed', { version, build });
    }
  }

  const reportOpening = (isReturn: boolean) =>
    track('Application Opened', { version, build, from_background: isReturn });
  if (appState.current() !== 'background') reportOpening(false);
  appState.subscribe((state) => {
    if (state === 'active') reportOpening(true);
    if (state === 'background') track('Application Backgrounded', {});
  });
}
