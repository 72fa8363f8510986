import { lazyScreen, type ScreenList } from '../lazyScreen';

export const verificationScreens: ScreenList = {
  Verification: lazyScreen(() => import('#/screens/verification/VerificationStack'), 'VerificationStack'),
};
