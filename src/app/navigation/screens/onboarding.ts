import type { ScreenList } from '../lazyScreen';

export const onboardingScreens: ScreenList = {};
