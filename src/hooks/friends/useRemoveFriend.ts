import { FriendshipStatus, RemoveFriendDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { showErrorToast } from '#/services/toast/systemToasts';
import { setOptimisticFriendshipStatus } from '#/states/Friends/optimisticFriendshipStatusAtom';
import { isStillActive } from '#/states/User/userAtoms';
import { useRefreshFriendship } from './useRefreshFriendship';

interface Removal {
  profileId: number;
  /** As it is shown: "PENDING" takes the user's own request back. */
  friendshipStatus: FriendshipStatus | null;
}

export function useRemoveFriend() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const profileId = useActiveProfileId();
  const refreshFriendship = useRefreshFriendship();

  const remove = async (own: number, { profileId: friendProfileId, friendshipStatus }: Removal) => {
    const variables = { input: { profileId: own, friendProfileId } };
    try {
      await obluneFetch(RemoveFriendDocument, variables)();
      if (!isStillActive(own)) return;
      Analytics.trackEvent(AnalyticsEvent.FRIENDS_FRIEND_REMOVED, { removed_profile_id: friendProfileId });
      setOptimisticFriendshipStatus(friendProfileId);
      const wasRequest = friendshipStatus === FriendshipStatus.PENDING;
      showToast({ title: t(`profile.actions.${wasRequest ? 'cancelFriendRequest' : 'unfriend'}.success`) });
    } catch (error) {
      LoggerService.warn('Failed to remove friend', { error, variables });
      if (isStillActive(own)) showErrorToast(t('common.errors.tryAgain'));
    } finally {
      refreshFriendship(own, friendProfileId);
    }
  };

  return {
    removeFriend(removal: Removal) {
      if (profileId !== undefined) void remove(profileId, removal);
    },
  };
}
