import { AddFriendDocument, FriendshipStatus } from '#/api/oblune/graphql/generated';
import { isObluneHttpError, ObluneClientErrorType } from '#/api/oblune/oblune-client/errors';
import { patchQueries } from '#/core/query/showChange';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { openOverTabs } from '#/navigation/openOverTabs';
import { rememberPlace } from '#/navigation/rememberPlace';
import { keyboard } from '#/platform/keyboard';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { operation } from '#/services/changes/change';
import { showSuccessToast as showSmallToast } from '#/services/toast/systemToasts';
import { setOptimisticFriendshipStatus } from '#/states/Friends/optimisticFriendshipStatusAtom';
import { getFriendshipPatches } from '#/transformers/friend/friendshipPatches';
import type { DetailedFriend } from '#/transformers/friend/types';
import { changeFriendship } from './changeFriendship';
import { isStillAsked } from './isStillAsked';

interface Addition {
  /** Accepts people who have asked the user, and asks everybody else. */
  friend: DetailedFriend;
  /** Where the person was added, for the analytics. */
  source: string;
  /** Celebrates the friendship when both want it. */
  openNewFriendScreen?: boolean;
  /** Says that the request has gone out. */
  showSuccessToast?: boolean;
  /** Asks nobody who has taken their own request back. */
  isOnlyAcceptance?: boolean;
}

/** Everything that follows the answer happens even when the calling view is gone. */
export function useAddFriend() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const profileId = useActiveProfileId();

  async function add(own: number, addition: Addition) {
    const { friend, source, openNewFriendScreen, showSuccessToast, isOnlyAcceptance } = addition;
    const friendProfileId = friend.profileId;
    const friendship = { profileId: own, friendProfileId };
    const expected = friend.hasAsked ? FriendshipStatus.MUTUAL : FriendshipStatus.PENDING;
    const isStillThere = rememberPlace();

    const { input, send } = operation(AddFriendDocument, { input: friendship });
    const status = await changeFriendship({
      friendship,
      status: expected,
      newFriend: friend.hasAsked ? friend : undefined,
      input,
      async send(request) {
        if (isOnlyAcceptance && !(await isStillAsked(friendship, request))) return null;
        const { addFriend: answer } = await send(request);
        return answer.friendshipStatus ?? null;
      },
      failure: (error) =>
        isObluneHttpError(error) && error.type === ObluneClientErrorType.ChatChannel_AgeMismatch
          ? t('chat.ageMismatch.description')
          : undefined,
    });
    if (status === undefined) return;

    const isMatch = status === FriendshipStatus.MUTUAL;
    // Somebody may have asked, or taken their request back, in the meantime.
    if (status !== expected) {
      patchQueries(getFriendshipPatches(friendship, status, isMatch ? friend : undefined));
      setOptimisticFriendshipStatus(friendProfileId, status);
    }
    if (!status) {
      showToast({ title: t('friends.requestGone') });
      return;
    }
    if (isMatch) {
      Analytics.trackEvent(AnalyticsEvent.FRIENDS_FRIEND_MATCHED, {
        initiator_profile_id: friendProfileId,
        added_profile_id: own,
      });
    }
    Analytics.trackEvent(AnalyticsEvent.FRIENDS_FRIEND_ADDED, {
      method: source,
      added_profile_id: friendProfileId,
    });
    if (isMatch && openNewFriendScreen) {
      // Whoever does something else by now isn't interrupted, not even for a moment.
      if (isStillThere() && !keyboard.isShown()) openOverTabs('NewFriend', { newFriend: friend });
      else showSmallToast(t('newFriend.title'));
    } else if (!isMatch && showSuccessToast) {
      showToast({ title: t('common.friendRequestSent') });
    }
  }

  return {
    addFriend(addition: Addition) {
      if (profileId !== undefined) void add(profileId, addition);
    },
  };
}
