import { atom } from 'jotai';

import { registerReset } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import type { ProfilePictureWithResult } from '#/transformers/profile/profileMedia';

/** The user's pictures in their order, as the screens that change them share them. */
export const ProfilePicturesWithResultsAtom = atom<ProfilePictureWithResult[]>([]);

registerReset('user', () => AppAtomStore.set(ProfilePicturesWithResultsAtom, []));
