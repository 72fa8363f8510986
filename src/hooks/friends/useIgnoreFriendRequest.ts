import { IgnoreFriendDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { useInvalidateGetFriendRequests } from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { showErrorToast } from '#/services/toast/systemToasts';
import { isStillActive } from '#/states/User/userAtoms';
import type { DetailedFriend } from '#/transformers/friend/types';
import { hideRequest } from './showFriendshipChange';

export function useIgnoreFriendRequest() {
  const { t } = useLocalization();
  const profileId = useActiveProfileId();
  const invalidateFriendRequests = useInvalidateGetFriendRequests();

  const ignore = async (own: number, friendProfileId: number) => {
    const variables = { input: { profileId: own, friendProfileId } };
    const change = await hideRequest(own, friendProfileId);
    try {
      await obluneFetch(IgnoreFriendDocument, variables)();
      LoggerService.debug('Successfully ignored friend request', { variables });
    } catch (error) {
      LoggerService.warn('Failed to ignore friend request', { error, variables });
      change.rollback();
      if (isStillActive(own)) showErrorToast(t('common.errors.tryAgain'));
    } finally {
      invalidateFriendRequests(own);
    }
  };

  return {
    ignoreFriend(request: DetailedFriend) {
      if (profileId !== undefined) void ignore(profileId, request.profileId);
    },
  };
}
