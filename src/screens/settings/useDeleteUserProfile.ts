import { DeleteUserProfileDocument } from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change, operation } from '#/services/changes/change';

export function useDeleteUserProfile() {
  const profileId = useActiveProfileId();

  return {
    /**
     * Resolves to whether the profile is gone at once or the team has to handle it; nothing when there is
     * none.
     */
    async deleteUserProfile() {
      if (profileId === undefined) return undefined;
      const request = operation(DeleteUserProfileDocument, { input: { profileId } });
      const { deleteUserProfile } = await change({ of: 'own profile to delete', ...request, failure: null });
      return deleteUserProfile.success;
    },
  };
}
