import { atom } from 'jotai';

import { OnboardingCompletedAtom } from '#/states/Onboarding/onboardingAtoms';
import { UserIdAtom } from '#/states/User/userAtoms';

/** The focused route's name; null before the first one. */
export const CurrentRouteNameAtom = atom<string | null>(null);

export const InitialAppRouteNameAtom = atom((get) => {
  if (get(UserIdAtom) === null) return 'Landing';
  return get(OnboardingCompletedAtom) ? 'MainTabs' : 'Onboarding';
});
