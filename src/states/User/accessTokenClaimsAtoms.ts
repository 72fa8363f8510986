import { atom } from 'jotai';
import { jwtDecode } from 'jwt-decode';

import { getAuthTokenClaims } from '#/api/oblune/session/accessTokenClaims';
import { LoggerService } from '#/core/logger/LoggerService';
import { AccessTokenAtom } from '#/states/Session/accessTokenAtom';
import { MainUserProfileAtom } from './userAtoms';

export interface StreamCredentials {
  accessToken: string;
  /** The user's id on the chat service. */
  externalId: string;
}

/** A token that can't be read has no claims. */
function read<Value>(decode: () => Value) {
  try {
    return decode();
  } catch (error) {
    LoggerService.warn('[Session] A token could not be decoded', { error });
    return undefined;
  }
}

const AccessTokenClaimsAtom = atom((get) => {
  const accessToken = get(AccessTokenAtom);
  return accessToken ? read(() => getAuthTokenClaims(accessToken)) : undefined;
});

export const GetAccessTokenRoleLevel = atom((get) => get(AccessTokenClaimsAtom)?.roleLevel);

export const GetAccessTokenDspSwqpToken = atom((get) => get(AccessTokenClaimsAtom)?.dspSwapAuth ?? '');

export const GetStreamCredentialsAtom = atom((get): StreamCredentials | null => {
  const accessToken = get(AccessTokenClaimsAtom)?.getStreamChatAuth;
  if (!accessToken) return null;

  const externalId = read(() => jwtDecode<{ user_id?: unknown }>(accessToken))?.user_id;
  return typeof externalId === 'string' ? { accessToken, externalId } : null;
});

/** From the profile, for access tokens that carry none. */
export const GetStreamCredentialsAtomDeprecated = atom((get): StreamCredentials | null => {
  const token = get(MainUserProfileAtom)?.messagingToken;
  return token ? { accessToken: token.accessToken, externalId: token.externalId } : null;
});
