const HANDLE_SIGN = '=';
const MAX_SOCIAL_USERNAME_LENGTH = 30;

export function formatHandle(handle: string | null | undefined) {
  if (!handle) return '';
  return handle.startsWith(HANDLE_SIGN) ? handle : HANDLE_SIGN + handle;
}

export const unformatHandle = (handle: string) =>
  handle.startsWith(HANDLE_SIGN) ? handle.slice(HANDLE_SIGN.length) : handle;

/** Turns what is typed into a name that the social networks could know. */
export function formatSocialUsername(text: string | null | undefined) {
  const name = (text ?? '')
    .replace(/[^A-Za-z0-9._]/g, '')
    .replace(/^[._]+/, '')
    .slice(0, MAX_SOCIAL_USERNAME_LENGTH);
  return name && `@${name}`;
}

export const formatNounWithPossessiveSuffix = (noun: string) => (/s$/i.test(noun) ? `${noun}'` : `${noun}'s`);
