import { lazyScreen, type ScreenList } from '../lazyScreen';

export const onboardingScreens: ScreenList = {
  Onboarding: lazyScreen(() => import('#/screens/onboarding/OnboardingScreen'), 'OnboardingScreen'),
};
