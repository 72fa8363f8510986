import { DeleteUserProfileDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { useActiveProfileId } from '#/hooks/user/useUser';

export function useDeleteUserProfile() {
  const profileId = useActiveProfileId();

  return {
    /**
     * Resolves to whether the profile is gone at once or the team has to handle it; nothing when there is
     * none.
     */
    async deleteUserProfile() {
      if (profileId === undefined) return undefined;
      const { deleteUserProfile } = await obluneFetch(DeleteUserProfileDocument, { input: { profileId } })();
      return deleteUserProfile.success;
    },
  };
}
