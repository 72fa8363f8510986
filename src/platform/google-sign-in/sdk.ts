import {
  GoogleSignin,
  isErrorWithCode,
  isSuccessResponse,
  statusCodes,
} from '@react-native-google-signin/google-signin';

import { withSystemScreen } from '#/platform/systemScreen';
import { GoogleSignInError, type GoogleSignIn } from './types';

const REASONS = {
  [statusCodes.IN_PROGRESS]: 'in-progress',
  [statusCodes.PLAY_SERVICES_NOT_AVAILABLE]: 'no-play-services',
  [statusCodes.NULL_PRESENTER]: 'no-screen',
} as const;

let configuredId: string | null = null;

export const googleSignIn: GoogleSignIn = {
  async signIn(clientId) {
    if (configuredId !== clientId) {
      GoogleSignin.configure({ webClientId: clientId });
      configuredId = clientId;
    }
    try {
      await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
      const result = await withSystemScreen(() => GoogleSignin.signIn());
      if (!isSuccessResponse(result)) return null;
      const { idToken, user } = result.data;
      return { idToken, email: user.email };
    } catch (error) {
      const reason = isErrorWithCode(error) && REASONS[error.code];
      throw reason ? new GoogleSignInError(reason, (error as Error).message) : error;
    }
  },
  signOut: GoogleSignin.signOut,
};
