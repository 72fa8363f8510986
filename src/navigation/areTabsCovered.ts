import { AppNavigationRef } from './AppNavigationRef';

/** Whether a screen stands over the tabs, such as a form with somebody's words in it. */
export const areTabsCovered = () =>
  AppNavigationRef.isReady() && AppNavigationRef.getRootState()?.routes.at(-1)?.name !== 'MainTabs';
