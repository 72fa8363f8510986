import { userScopeAtom } from '#/core/storage/atomWithStorage';
import type { ProfilePictureWithResult } from '#/transformers/profile/profileMedia';

/** The user's pictures in their order, as the screens that change them share them. */
export const ProfilePicturesWithResultsAtom = userScopeAtom<ProfilePictureWithResult[]>([]);
