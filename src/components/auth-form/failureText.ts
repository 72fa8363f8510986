import { isAxiosError } from 'axios';

const TEXTS: Record<string, string> = {
  'auth/email-already-in-use': 'Email already in use',
  'auth/invalid-email': 'Invalid email',
  'auth/weak-password': 'Password is too weak',
};

/** What a failure says in words for people. That of a bare HTTP request says nothing that would help them. */
export function failureText(error: unknown): string | undefined {
  const { code, message } = (error ?? {}) as { code?: unknown; message?: unknown };
  if (typeof code === 'string' && Object.hasOwn(TEXTS, code)) return TEXTS[code];
  return isAxiosError(error) || !message ? undefined : String(message);
}
