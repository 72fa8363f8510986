import { jwtDecode } from 'jwt-decode';

interface ObluneDecodedToken {
  sub: string | number;
  email: string;
  profiles?: (number | string)[];
  displayName?: string;
  getStreamChatAuth?: string;
  dspSwapAuth?: string;
  roleLevel?: 'ADMIN' | 'MODERATOR' | null;
}

export interface AuthTokenClaims {
  userId: string;
  email: string;
  profilesId: number[];
  name?: string;
  getStreamChatAuth?: string;
  dspSwapAuth?: string;
  roleLevel?: 'ADMIN' | 'MODERATOR';
}

function isObluneDecodedToken(payload: unknown): payload is ObluneDecodedToken {
  return typeof payload === 'object' && payload !== null && 'sub' in payload && 'email' in payload;
}

/** Nobody's, if the token can't be read. */
export function userIdOf(accessToken: string | undefined) {
  try {
    return accessToken && getAuthTokenClaims(accessToken).userId;
  } catch {
    return undefined;
  }
}

const textClaim = (value: unknown) => (value ? String(value) : undefined);

/** Reads the claims without checking the signature: they are the backend's word about the user, not a proof. */
export function getAuthTokenClaims(accessToken: string): AuthTokenClaims {
  const payload = jwtDecode<ObluneDecodedToken>(accessToken);
  if (!isObluneDecodedToken(payload)) {
    return { userId: String((payload as { sub?: unknown }).sub), email: '', profilesId: [] };
  }

  return {
    userId: String(payload.sub),
    email: String(payload.email),
    profilesId: (payload.profiles ?? []).map(Number),
    name: textClaim(payload.displayName),
    getStreamChatAuth: textClaim(payload.getStreamChatAuth),
    dspSwapAuth: textClaim(payload.dspSwapAuth),
    roleLevel: payload.roleLevel ?? undefined,
  };
}
