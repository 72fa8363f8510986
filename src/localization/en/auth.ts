export const auth = {
  form: {
    placeholder: {
      email: 'name@example.com',
      password: 'password',
      newPassword: 'password',
      repeatNewPassword: 'password',
    },
    label: {
      email: 'Email',
      password: 'Password',
      newPassword: 'New Password',
      repeatNewPassword: 'Repeat Password',
    },
  },
  validation: {
    email: 'Email is not valid',
    identicalPassword: 'Passwords are not identical',
    required: 'This field is required',
    tooLong: 'This field is too long',
    tooShort: 'This field is too short',
  },
  navigation: {
    error: 'You need to be logged in to access this page',
  },
  signUp: {
    title: 'Create account',
    failed: 'An error occurred. Please try again.',
    footerQuestion: 'Have an account?',
    footerLink: 'Log In',
  },
  signIn: {
    title: 'Log In',
    footerQuestion: "Don't have an account?",
    footerLink: 'Sign Up',
    forgotPassword: 'Forgot password',
    signInFailed: 'Something went wrong, check your credentials',
  },
  verifyEmail: {
    title: 'Verify your email',
    description: 'Enter your verification code that we sent you through your email',
    resendCodeCountdown: 'Resend In {seconds}s',
    resendCodeCountdownEnd: 'Resend',
  },
  forgotPassword: {
    title: 'Forgot Password',
    description: 'Enter your recovery email',
    success: 'Password reset email has been sent',
  },
  resetPassword: {
    title: 'Reset Password',
    success: 'Password reset successful',
  },
  accountSuspended: {
    title: '😔 Account Temporarily Suspended',
    description:
      'We care about trust and safety in our community. Your account has been temporarily suspended for violating our Community Guidelines.\n \n If you believe this was a mistake, contact us at {supportEmail} and we’ll take a look.',
    contactUs: 'Contact Us',
  },
};
