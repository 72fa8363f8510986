import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { signIn } from '#/states/testing/signIn';
import { UserDataAtom } from '#/states/User/userAtoms';
import { IsVerifiedProfileAtom } from './verificationAtoms';

const { get, set } = AppAtomStore;

it('marks the first profile alone, and nobody when nobody is signed in', () => {
  set(IsVerifiedProfileAtom, true);
  expect([get(IsVerifiedProfileAtom), get(UserDataAtom)]).toEqual([false, null]);

  const profiles = [{ id: 7, handle: 'ada', isVerified: false, pictures: ['a'] }, { id: 8 }];
  signIn(1, ...profiles);
  set(IsVerifiedProfileAtom, true);
  expect(get(IsVerifiedProfileAtom)).toBe(true);
  expect(get(UserDataAtom)).toEqual({
    user: { id: 1, profiles: [{ ...profiles[0], isVerified: true }, { id: 8 }] },
  });
});
