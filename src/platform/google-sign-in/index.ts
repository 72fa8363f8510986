import { isPlayedLocally } from '#/platform/outsideServices';
import type { GoogleSignIn } from './types';

export { GoogleSignInError } from './types';

/** Absent where people sign in on Google's page. */
export const googleSignIn: GoogleSignIn | null = isPlayedLocally('googleAuthorizationUrl')
  ? null
  : require('./sdk').googleSignIn;
