import { FriendshipStatus, RemoveFriendDocument } from '#/api/oblune/graphql/generated';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { operation } from '#/services/changes/change';
import { changeFriendship } from './changeFriendship';

interface Removal {
  profileId: number;
  /** As it is shown: "PENDING" takes the user's own request back. */
  friendshipStatus: FriendshipStatus | null;
}

export function useRemoveFriend() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const profileId = useActiveProfileId();

  const remove = async (own: number, { profileId: friendProfileId, friendshipStatus }: Removal) => {
    const friendship = { profileId: own, friendProfileId };
    const isRemoved = await changeFriendship({
      friendship,
      status: null,
      ...operation(RemoveFriendDocument, { input: friendship }),
    });
    if (!isRemoved) return;
    Analytics.trackEvent(AnalyticsEvent.FRIENDS_FRIEND_REMOVED, { removed_profile_id: friendProfileId });
    const wasRequest = friendshipStatus === FriendshipStatus.PENDING;
    showToast({ title: t(`profile.actions.${wasRequest ? 'cancelFriendRequest' : 'unfriend'}.success`) });
  };

  return {
    removeFriend(removal: Removal) {
      if (profileId !== undefined) void remove(profileId, removal);
    },
  };
}
