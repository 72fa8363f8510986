import { atom } from 'jotai';

export const EMPTY_SIGN_UP_FORM = { email: '', password: '' };

/**
 * The sign-up form's values, until the e-mail address is verified. In memory only, and outside the user
 * scope: the end of somebody else's half-finished sign-in must not clear it.
 */
export const UserSignUpFormAtom = atom(EMPTY_SIGN_UP_FORM);
