import { atom } from 'jotai';

export const EMPTY_SIGN_UP_FORM = { email: '', password: '' };

/**
 * What was typed to sign up, until the e-mail address is verified. In memory only, and not of any session's scope:
 * the end of somebody else's half-finished sign-in must not empty it.
 */
export const UserSignUpFormAtom = atom(EMPTY_SIGN_UP_FORM);
