import { useUpdateProfileMutation, type UpdateProfileInput } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { optimisticUpdate } from '#/core/query/optimisticUpdate';
import { operationKey } from '#/core/query/queryKeys';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useAuth } from '#/hooks/auth/useAuth';
import { useInvalidatePrivateProfileAndHomeScreen } from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';
import type { City } from '#/transformers/formatting/cities';
import { transformProfileUpdate } from '#/transformers/profile/profilePageUpdates';
import { isWellDefined } from '#/utils/ArrayUtils';

/** What is left out stays as it is. */
export interface ProfileChanges extends Omit<UpdateProfileInput, 'profileId' | 'displayName' | 'city'> {
  name?: string;
  /** Null removes the city. */
  city?: Pick<City, 'key' | 'name'> | null;
}

const LINKS = ['instagram', 'tiktok', 'snapchat', 'twitter', 'website'] as const;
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
  city: city && { key: city.key, name: city.name },
});

const pickGiven = (input: UpdateProfileInput, names: readonly (keyof UpdateProfileInput)[]) =>
  Object.fromEntries(names.filter((name) => isWellDefined(input[name])).map((name) => [name, input[name]]));

function withChanges(data: UserData, input: UpdateProfileInput): UserData {
  const [profile, ...others] = data.user.profiles;
  if (!profile) return data;
  const socialMedia = {
    __typename: 'SocialMedia' as const,
    ...profile.socialMedia,
    ...pickGiven(input, LINKS),
  };
  const changed = { ...profile, ...pickGiven(input, OWN_FIELDS), socialMedia };
  return { ...data, user: { ...data.user, profiles: [changed, ...others] } };
}

/** Shows the changes in the stored user. They are taken back unless somebody has stored another since. */
function changeStoredUser(input: UpdateProfileInput) {
  const before = AppAtomStore.get(UserDataAtom);
  if (!before) return () => {};
  const changed = withChanges(before, input);
  AppAtomStore.set(UserDataAtom, changed);
  return () => {
    if (AppAtomStore.get(UserDataAtom) === changed) AppAtomStore.set(UserDataAtom, before);
  };
}

async function showChanges(input: UpdateProfileInput) {
  const page = await optimisticUpdate([
    {
      key: operationKey('GetPublicProfilePage', { profileId: input.profileId }),
      update: (cached) => transformProfileUpdate(input, cached),
    },
  ]);
  const restoreUser = changeStoredUser(input);
  return {
    rollback() {
      page.rollback();
      restoreUser();
    },
  };
}

/** Changes the active profile. It shows at once, and is taken back when the backend refuses it. */
export function useUpdateActiveProfile() {
  const profileId = useActiveProfileId();
  const { refreshAuthUser } = useAuth();
  const invalidateProfileAndHome = useInvalidatePrivateProfileAndHomeScreen();
  const { mutateAsync, isPending } = useUpdateProfileMutation({
    onMutate: ({ input }) => showChanges(input),
    onError: (error, _input, change) => {
      change?.rollback();
      LoggerService.error('Failed to update profile', { error });
    },
    onSettled: () => invalidateProfileAndHome(),
  });

  async function updateActiveProfile(changes: ProfileChanges) {
    if (!profileId) return;
    try {
      await mutateAsync({ input: toInput(profileId, changes) });
    } finally {
      await refreshAuthUser();
    }
  }

  return { updateActiveProfile, isUpdatingProfile: isPending };
}
