import { userScopeAtom } from '#/core/storage/atomWithStorage';

export const EMPTY_SIGN_UP_FORM = { email: '', password: '' };

/** What was typed to sign up, until the e-mail address is verified. In memory only. */
export const UserSignUpFormAtom = userScopeAtom(EMPTY_SIGN_UP_FORM);
