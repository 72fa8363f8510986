import { AddFriendDocument, FriendshipStatus } from '#/api/oblune/graphql/generated';
import {
  isObluneHttpError,
  ObluneClientErrorType,
  SessionEndedError,
} from '#/api/oblune/oblune-client/errors';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { patchQueries } from '#/core/query/showChange';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { openOverTabs } from '#/navigation/openOverTabs';
import { rememberPlace } from '#/navigation/rememberPlace';
import { keyboard } from '#/platform/keyboard';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { showSuccessToast as showSmallToast } from '#/services/toast/systemToasts';
import { setOptimisticFriendshipStatus } from '#/states/Friends/optimisticFriendshipStatusAtom';
import { getFriendshipPatches } from '#/transformers/friend/friendshipPatches';
import type { DetailedFriend } from '#/transformers/friend/types';
import { changeFriendship } from './changeFriendship';

interface Addition {
  /** Accepts people who have asked the user, and asks everybody else. */
  friend: DetailedFriend;
  /** Where the person was added, for the analytics. */
  source: string;
  /** Celebrates the friendship when both want it. */
  openNewFriendScreen?: boolean;
  /** Says that the request has gone out. */
  showSuccessToast?: boolean;
  /** The room whose members are listed, to be reloaded. */
  chatChannelExternalId?: string;
  onError?(): void;
}

/** Who is adding whom right now: a second tap changes nothing. */
const onTheirWay = new Set<string>();

const refreshMembers = (chatChannelExternalId: string) =>
  void queryClient.invalidateQueries({
    queryKey: [InvalidateQueryKeys.GetCommunityChatChannelMembers, { chatChannelExternalId }],
  });

/** Everything that follows the answer happens even when the calling view is gone. */
export function useAddFriend() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const profileId = useActiveProfileId();

  async function add(own: number, addition: Addition) {
    const { friend, source, openNewFriendScreen, showSuccessToast } = addition;
    const friendProfileId = friend.profileId;
    const friendship = { profileId: own, friendProfileId };
    const isAcceptance = !!friend.hasAsked;
    const expected = isAcceptance ? FriendshipStatus.MUTUAL : FriendshipStatus.PENDING;
    const isStillThere = rememberPlace();
    setOptimisticFriendshipStatus(friendProfileId, expected);

    const {
      addFriend: { friendshipStatus },
    } = await changeFriendship(AddFriendDocument, friendship, {
      show: getFriendshipPatches(friendship, expected, isAcceptance ? friend : undefined),
      failure: (error) =>
        isObluneHttpError(error) && error.type === ObluneClientErrorType.ChatChannel_AgeMismatch
          ? t('chat.ageMismatch.description')
          : undefined,
    });

    const isMatch = friendshipStatus === FriendshipStatus.MUTUAL;
    if (isMatch) {
      // They may have asked in the meantime.
      if (!isAcceptance) patchQueries(getFriendshipPatches(friendship, friendshipStatus, friend));
      Analytics.trackEvent(AnalyticsEvent.FRIENDS_FRIEND_MATCHED, {
        initiator_profile_id: friendProfileId,
        added_profile_id: own,
      });
    }
    setOptimisticFriendshipStatus(friendProfileId, friendshipStatus);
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
      const { profileId: friendProfileId } = addition.friend;
      const way = `${profileId} to ${friendProfileId}`;
      if (profileId === undefined || onTheirWay.has(way)) return;
      onTheirWay.add(way);
      add(profileId, addition)
        .catch((error) => {
          if (error instanceof SessionEndedError) return;
          setOptimisticFriendshipStatus(friendProfileId);
          addition.onError?.();
        })
        .finally(() => {
          onTheirWay.delete(way);
          if (addition.chatChannelExternalId) refreshMembers(addition.chatChannelExternalId);
        });
    },
  };
}
