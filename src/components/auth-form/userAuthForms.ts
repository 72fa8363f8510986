import type { TranslationKey } from '#/localization/translator';

const UserAuthAttributes = {
  email: 'email',
  password: 'password',
  newPassword: 'newPassword',
  repeatNewPassword: 'repeatNewPassword',
} as const;

export type UserAuthAttribute = keyof typeof UserAuthAttributes;

const { email, password, newPassword, repeatNewPassword } = UserAuthAttributes;

export const UserAuthFormsAttributes = {
  signUp: [email, password],
  signIn: [email, password],
  forgotPassword: [email],
  resetPassword: [email, newPassword, repeatNewPassword],
} as const;

export type UserAuthForm = keyof typeof UserAuthFormsAttributes;
export type FieldOf<Form extends UserAuthForm> = (typeof UserAuthFormsAttributes)[Form][number];

/** Unanchored: whatever surrounds the address is for the backend to judge. */
const EMAIL = /[A-Za-z0-9._%+-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,}/;
const SHORTEST_PASSWORD = 8;
const LONGEST_PASSWORD = 40;

/** The first rule that a value breaks. An empty one can only break "required". */
export function findBrokenRule(field: UserAuthAttribute, value: string): TranslationKey | null {
  if (value === '') return 'auth.validation.required';
  if (field === 'email') return EMAIL.test(value) ? null : 'auth.validation.email';
  if (value.length < SHORTEST_PASSWORD) return 'auth.validation.tooShort';
  return value.length > LONGEST_PASSWORD ? 'auth.validation.tooLong' : null;
}
