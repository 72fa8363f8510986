import { lazyScreen, type ScreenList } from '../lazyScreen';

export const accountsScreens: ScreenList = {
  // Anybody who isn't signed in sees it first, so its code comes with the start, and runs when it is shown.
  Landing: lazyScreen(
    async (): Promise<typeof import('#/screens/authentication/LandingScreen')> =>
      require('#/screens/authentication/LandingScreen'),
    'LandingScreen',
  ),
  SignUp: lazyScreen(() => import('#/screens/authentication/SignUpScreen'), 'SignUpScreen'),
  SignIn: lazyScreen(() => import('#/screens/authentication/SignInScreen'), 'SignInScreen'),
  ForgotPassword: lazyScreen(
    () => import('#/screens/authentication/ForgotPasswordScreen'),
    'ForgotPasswordScreen',
  ),
  ResetPassword: lazyScreen(
    () => import('#/screens/authentication/ResetPasswordScreen'),
    'ResetPasswordScreen',
  ),
  SignUpEmailVerificationCode: lazyScreen(
    () => import('#/screens/authentication/SignUpEmailVerificationCodeScreen'),
    'SignUpEmailVerificationCodeScreen',
  ),
  AccountSuspended: lazyScreen(
    () => import('#/screens/account-suspended/AccountSuspendedScreen'),
    'AccountSuspendedScreen',
  ),
  VerificationLimitReached: lazyScreen(
    () => import('#/components/unverified/VerificationLimitReachedScreen'),
    'VerificationLimitReachedScreen',
  ),
};
