const TEXTS: Record<string, string> = {
  'auth/email-already-in-use': 'Email already in use',
  'auth/invalid-email': 'Invalid email',
  'auth/weak-password': 'Password is too weak',
  ERR_APP_MISSING: 'This app isn’t installed',
};

/** The backend's refusals, and what the app itself says. All other messages are technical, as a phone's own are. */
const WORDS_FOR_PEOPLE = ['Error', 'ObluneHttpError', 'GraphqlRequestError'];

/** What to tell people about a failure. */
export function failureText(error: unknown): string | undefined {
  const { name, code, message } = (error ?? {}) as { name?: string; code?: unknown; message?: unknown };
  if (typeof code === 'string' && Object.hasOwn(TEXTS, code)) return TEXTS[code];
  const isOfPhone = name === 'Error' && code !== undefined;
  return message && !isOfPhone && WORDS_FOR_PEOPLE.includes(name ?? 'Error') ? String(message) : undefined;
}
