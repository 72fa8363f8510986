import { wait } from '#/utils/wait';
import { AppNavigationRef } from './AppNavigationRef';
import { openFromOutside } from './openFromOutside';

const CHECK_EVERY_MS = 100;

const areTabsOpen = () =>
  AppNavigationRef.isReady() &&
  !!AppNavigationRef.getRootState()?.routes.some(({ name }) => name === 'MainTabs');

let lastRequest = 0;

/**
 * For pushes and links. Runs once the tabs are there: at once, after the splash, or after a sign-in and its onboarding.
 * Of several that wait only the last one runs.
 */
export async function whenTabsOpen<Result>(open: () => Result): Promise<Awaited<Result> | undefined> {
  const request = ++lastRequest;
  // Listeners would be lost: a sign-in puts another navigation container in the place of the one that has them.
  while (!areTabsOpen()) {
    await wait(CHECK_EVERY_MS);
    if (request !== lastRequest) return undefined;
  }
  return openFromOutside(open);
}
