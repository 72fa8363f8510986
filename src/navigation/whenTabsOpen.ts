import { AppNavigationRef } from './AppNavigationRef';

const areTabsOpen = () =>
  AppNavigationRef.isReady() &&
  !!AppNavigationRef.getRootState()?.routes.some(({ name }) => name === 'MainTabs');

let lastRequest = 0;

/**
 * Runs once the tabs are there: at once, after the splash, or after a sign-in and its onboarding.
 * Of several that wait only the last one runs.
 */
export async function whenTabsOpen<Result>(open: () => Result): Promise<Result | undefined> {
  const request = ++lastRequest;
  if (!areTabsOpen()) {
    await new Promise<void>((resolve) => {
      const check = () => {
        if (!areTabsOpen()) return;
        subscriptions.forEach((unsubscribe) => unsubscribe());
        resolve();
      };
      const subscriptions = [
        AppNavigationRef.addListener('ready', check),
        AppNavigationRef.addListener('state', check),
      ];
    });
  }
  return request === lastRequest ? open() : undefined;
}
