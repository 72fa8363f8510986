import { AppNavigationRef } from './AppNavigationRef';

const CHECK_EVERY_MS = 25;

export const UseNavigationUtils = {
  /** Undefined while no navigator is mounted. */
  get navigate() {
    return AppNavigationRef.isReady() ? AppNavigationRef.navigate : undefined;
  },
  /** Resolves once there are screens to navigate to, however long that takes. */
  waitForNavigationRef: () =>
    new Promise<void>((resolve) => {
      const check = () => {
        if (AppNavigationRef.isReady()) resolve();
        else setTimeout(check, CHECK_EVERY_MS);
      };
      check();
    }),
};
