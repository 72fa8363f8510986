import { atom } from 'jotai';

import { atomWithStorage } from '#/core/storage/atomWithStorage';
import { OnboardingCompletedAtom } from '#/states/Onboarding/onboardingAtoms';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';

/** Who invited the person; sent along when they sign up. */
export const appReferrerAtom = atomWithStorage<string | undefined>('appReferrerAtom', undefined);

/** The parameters of the last link that opened the app. */
export const deepLinkParamsAtom = atomWithStorage<Record<string, string> | undefined>(
  'deepLinkParamsAtom',
  undefined,
);

/** A link, or a push's screen, waits until there is somebody who may see it. */
export const CanOpenContentAtom = atom(
  (get) => get(ActiveProfileIdAtom) !== undefined && get(OnboardingCompletedAtom),
);
