import { atom } from 'jotai';

import { userScopeAtom } from '#/core/storage/atomWithStorage';
import { ActiveProfile } from '#/states/User/userAtoms';
import type { ProfilePictureWithResult } from '#/transformers/profile/profileMedia';

/** The user's pictures in their order, as the screens that change them share them. */
export const ProfilePicturesWithResultsAtom = userScopeAtom<ProfilePictureWithResult[]>([]);

/**
 * What a save has to repeat, because it replaces the whole list. A list that never came must not take the profile's
 * pictures away.
 */
export const SavedPictureUrlsAtom = atom((get) => {
  const listed = get(ProfilePicturesWithResultsAtom).map(({ url }) => url);
  return listed.length > 0 ? listed : (get(ActiveProfile)?.pictures ?? []);
});
