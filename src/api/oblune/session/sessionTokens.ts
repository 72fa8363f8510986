export const UserSessionTokensStoreKey = 'session-tokens';
export const UserDeviceTokenStoreKey = 'account-device-token';

/** What a sign-in or a refresh answers with. */
export interface SessionTokens {
  accessToken: string;
  refreshToken: string;
}

/** The push registration that the backend accepted last. */
export interface DeviceRegistration {
  fcmToken: string;
}
