import type { GoogleSignIn } from './types';

export { GoogleSignInError } from './types';

/** Absent where people sign in on Google's page. */
export const googleSignIn = null as GoogleSignIn | null;
