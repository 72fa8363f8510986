import { atom, type Atom, type SetStateAction } from 'jotai';

import type { AuthUserProfileFragment, GetAuthenticatedUserQuery } from '#/api/oblune/graphql/generated';
import { logContext } from '#/core/logger/logContext';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { atomsByKey } from '#/core/storage/atomsByKey';
import { atomWithStorage, userScopeAtom } from '#/core/storage/atomWithStorage';
import {
  transformSocialMedia,
  transformUserAccount,
  transformUserSettings,
} from '#/transformers/account/transformUserAccount';
import { transformAuthProfile } from '#/transformers/profile/transformProfile';

export type UserData = GetAuthenticatedUserQuery;

const StoredUserDataAtom = atomWithStorage<UserData | null>('UserDataAtom', null);
const LoadedUserDataAtom = userScopeAtom<UserData | null>(null);

/** The plain store holds no secret: the chat's token is there again once the user has been loaded. */
const withoutTokens = (data: UserData): UserData => ({
  ...data,
  user: data.user && {
    ...data.user,
    profiles: data.user.profiles?.map((profile) => ({ ...profile, messagingToken: null })),
  },
});

/** What the backend said last about the signed-in user; null while nobody is signed in. */
export const UserDataAtom = atom(
  (get) => get(LoadedUserDataAtom) ?? get(StoredUserDataAtom),
  (get, set, update: SetStateAction<UserData | null>) => {
    const next = typeof update === 'function' ? update(get(UserDataAtom)) : update;
    set(StoredUserDataAtom, next && withoutTokens(next));
    set(LoadedUserDataAtom, next);
  },
);

/** Stored data that can't be read signs the user out instead of breaking every screen. */
const readUserData = <Value>(read: (data: UserData) => Value): Atom<Value | null> =>
  atom((get) => {
    const data = get(UserDataAtom);
    try {
      return data && read(data);
    } catch (error) {
      LoggerService.error('Error parsing user data', { error });
      queueMicrotask(() => AppAtomStore.set(UserDataAtom, null));
      return null;
    }
  });

export const UserAtom = readUserData(({ user }) => transformUserAccount(user));

export const MainUserProfileAtom = readUserData(
  ({ user }): AuthUserProfileFragment | null => user.profiles[0] ?? null,
);

export const UserSettingsAtom = atom((get) => transformUserSettings(get(UserDataAtom)?.user?.settings));

export const UserIdAtom = atom((get) => get(UserAtom)?.userId ?? null);

export const ActiveProfile = readUserData(({ user }) =>
  user.profiles[0] ? transformAuthProfile(user.profiles[0]) : null,
);

export const ActiveProfileSocialMedia = atom((get) => {
  const profile = get(MainUserProfileAtom);
  return profile && transformSocialMedia(profile.socialMedia);
});

export const ActiveProfileUuidAtom = atom((get) => get(ActiveProfile)?.uuid ?? null);

export const ActiveProfileIdAtom = atom((get) => get(ActiveProfile)?.id);

/** Whether a profile is the user's own. */
export const IsPrivateProfileAtom = atomsByKey((profileId: number | string | null | undefined) =>
  atom((get) => Boolean(profileId) && profileId === get(ActiveProfileIdAtom)),
);

export const isAuthenticated = () => AppAtomStore.get(ActiveProfileIdAtom) !== undefined;

logContext.setProfileIdReader(() => AppAtomStore.get(ActiveProfileIdAtom));
