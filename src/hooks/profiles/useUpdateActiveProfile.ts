import {
  UpdateProfileDocument,
  type GetPublicProfilePageQuery,
  type UpdateProfileInput,
} from '#/api/oblune/graphql/generated';
import { operationKey } from '#/core/query/queryKeys';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useAuth } from '#/hooks/auth/useAuth';
import { useInvalidatePrivateProfileAndHomeScreen } from '#/hooks/invalidation/useInvalidations';
import { useChange } from '#/hooks/query/useChange';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { operation } from '#/services/changes/change';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';
import { transformCityToFragment, type City } from '#/transformers/formatting/cities';
import { SOCIAL_LINKS, transformProfileUpdate } from '#/transformers/profile/profilePageUpdates';
import { isWellDefined } from '#/utils/ArrayUtils';

/** What is left out stays as it is. */
export interface ProfileChanges extends Omit<UpdateProfileInput, 'profileId' | 'displayName' | 'city'> {
  name?: string;
  /** Null removes the city. */
  city?: City | null;
}

const OWN_FIELDS = [
  'handle',
  'displayName',
  'description',
  'cover',
  'showAge',
  'gender',
  'showFriendsCount',
  'showLocation',
] as const;

const toInput = (profileId: number, { name, city, ...fields }: ProfileChanges): UpdateProfileInput => ({
  ...fields,
  profileId,
  displayName: name,
  city: city && { key: city.key, name: city.longName },
});

const pickGiven = (input: UpdateProfileInput, names: readonly (keyof UpdateProfileInput)[]) =>
  Object.fromEntries(names.filter((name) => isWellDefined(input[name])).map((name) => [name, input[name]]));

function withChanges(data: UserData, input: UpdateProfileInput, { city }: ProfileChanges): UserData {
  const [profile, ...others] = data.user.profiles;
  if (!profile) return data;
  const socialMedia = {
    __typename: 'SocialMedia' as const,
    ...profile.socialMedia,
    ...pickGiven(input, SOCIAL_LINKS),
  };
  const changed = {
    ...profile,
    ...pickGiven(input, OWN_FIELDS),
    city: city === undefined ? profile.city : transformCityToFragment(city),
    socialMedia,
  };
  return { ...data, user: { ...data.user, profiles: [changed, ...others] } };
}

/** Shows the changes in the stored user. They are taken back unless somebody has stored another since. */
function changeStoredUser(input: UpdateProfileInput, changes: ProfileChanges) {
  const before = AppAtomStore.get(UserDataAtom);
  if (!before) return () => {};
  const changed = withChanges(before, input, changes);
  AppAtomStore.set(UserDataAtom, changed);
  return () => {
    if (AppAtomStore.get(UserDataAtom) === changed) AppAtomStore.set(UserDataAtom, before);
  };
}

/**
 * Changes the active profile. It shows at once, and is taken back when the backend refuses it, which the form that asks
 * for it tells.
 */
export function useUpdateActiveProfile() {
  const profileId = useActiveProfileId();
  const { refreshAuthUser } = useAuth();
  const invalidateProfileAndHome = useInvalidatePrivateProfileAndHomeScreen();
  const [update, isUpdatingProfile] = useChange((input: UpdateProfileInput) => ({
    of: 'own profile',
    ...operation(UpdateProfileDocument, { input }),
    isRepeatable: true,
    show: [
      {
        key: operationKey('GetPublicProfilePage', { profileId }),
        update: (page: GetPublicProfilePageQuery) => transformProfileUpdate(input, page),
      },
    ],
    refresh: invalidateProfileAndHome,
    failure: null,
  }));

  async function updateActiveProfile(changes: ProfileChanges) {
    if (!profileId) return;
    const input = toInput(profileId, changes);
    const restoreUser = changeStoredUser(input, changes);
    try {
      await update(input);
    } catch (error) {
      restoreUser();
      throw error;
    } finally {
      await refreshAuthUser();
    }
  }

  return { updateActiveProfile, isUpdatingProfile };
}
