import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';

/** Signs in the user with this id, who has these profiles: `signIn(1, { id: 7 })`. */
export const signIn = (id: number, ...profiles: object[]) =>
  AppAtomStore.set(UserDataAtom, { user: { id, profiles } } as unknown as UserData);
