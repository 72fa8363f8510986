import { CommonActions } from '@react-navigation/native';

import { LoggerService } from '#/core/logger/LoggerService';
import { AppNavigationRef } from '#/navigation/AppNavigationRef';
import { UseNavigationUtils } from '#/navigation/UseNavigationUtils';
import { loadSteps } from '#/states/Onboarding/onboardingAtoms';

/** Takes the user who has just signed in to what is left of onboarding, or to the tabs. */
async function navigateOpeningScreen() {
  try {
    const { screens } = await loadSteps();
    const name = screens.length > 0 ? 'Onboarding' : 'MainTabs';
    await UseNavigationUtils.waitForNavigationRef();
    const routes = AppNavigationRef.getRootState()?.routes ?? [];
    // The link for a new password also opens over the screens of somebody who is signed in.
    const isFormOpen = routes.at(-1)?.name === 'ResetPassword';
    // The screens are taken down while the steps load, and may start on the right one by themselves. A link may then
    // have opened something over it.
    if (!isFormOpen && routes.some((route) => route.name === name)) return;
    AppNavigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }));
  } catch (error) {
    LoggerService.warn('Error while fetching onboarding list', { error });
    throw error;
  }
}

export const useNavigateToUserOpeningScreen = () => ({ navigateOpeningScreen });
