export const auth = {
  form: {
    placeholder: {
      email: '',
      password: '',
      newPassword: '',
      repeatNewPassword: '',
    },
    label: {
      email: '',
      password: '',
      newPassword: '',
      repeatNewPassword: '',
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
    description: '',
    contactUs: 'Contact Us',
  },
};
