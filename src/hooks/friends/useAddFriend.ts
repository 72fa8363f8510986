import { AddFriendDocument, FriendshipStatus } from '#/api/oblune/graphql/generated';
import { ObluneClientErrorType, ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import {
  useInvalidateGetCommunityChatChannelMembers,
  useInvalidateGetMusicFeedPost,
  useInvalidateGetMusicFeedPostReply,
} from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { showErrorToast } from '#/services/toast/systemToasts';
import { setOptimisticFriendshipStatus } from '#/states/Friends/optimisticFriendshipStatusAtom';
import { isStillActive } from '#/states/User/userAtoms';
import type { DetailedFriend } from '#/transformers/friend/types';
import { showAsAdded } from './showFriendshipChange';
import { useRefreshFriendship } from './useRefreshFriendship';

interface Addition {
  /** Accepts people who have asked the user, and asks everybody else. */
  friend: DetailedFriend;
  /** Where the person was added, for the analytics. */
  source: string;
  /** Celebrates the friendship when both want it. */
  openNewFriendScreen?: boolean;
  /** Says that the request has gone out. */
  showSuccessToast?: boolean;
  /** Other queries that show the person, to be reloaded. */
  musicFeedPostId?: number;
  musicFeedPostReplyId?: number;
  chatChannelExternalId?: string;
  onError?(): void;
}

/** Whom the user is adding right now: a second tap changes nothing. */
const onTheirWay = new Set<number>();

/** Everything that follows the answer happens even when the calling view is gone. */
export function useAddFriend() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const profileId = useActiveProfileId();
  const refreshFriendship = useRefreshFriendship();
  const invalidatePost = useInvalidateGetMusicFeedPost();
  const invalidatePostReply = useInvalidateGetMusicFeedPostReply();
  const invalidateMembers = useInvalidateGetCommunityChatChannelMembers();

  const add = async (own: number, { friend, ...options }: Addition) => {
    const friendProfileId = friend.profileId;
    const variables = { input: { profileId: own, friendProfileId } };
    setOptimisticFriendshipStatus(
      friendProfileId,
      friend.requestedBy === 'other' ? FriendshipStatus.MUTUAL : FriendshipStatus.PENDING,
    );

    const change = await showAsAdded(own, friend);
    let status: FriendshipStatus | null | undefined;
    try {
      ({ friendshipStatus: status } = (await obluneFetch(AddFriendDocument, variables)()).addFriend);
    } catch (error) {
      LoggerService.warn('Failed to add friend', { error, variables });
      change.rollback();
      if (!isStillActive(own)) return;
      setOptimisticFriendshipStatus(friendProfileId);
      const isOtherAgeGroup =
        error instanceof ObluneHttpError && error.type === ObluneClientErrorType.ChatChannel_AgeMismatch;
      showErrorToast(t(isOtherAgeGroup ? 'chat.ageMismatch.description' : 'common.errors.tryAgain'));
      options.onError?.();
      return;
    } finally {
      refreshFriendship(own, friendProfileId);
      if (options.musicFeedPostId) invalidatePost(options.musicFeedPostId);
      if (options.musicFeedPostReplyId) invalidatePostReply(options.musicFeedPostReplyId);
      if (options.chatChannelExternalId) invalidateMembers(options.chatChannelExternalId);
    }

    LoggerService.debug('Added friend', { variables });
    if (!isStillActive(own)) return;
    const isMatch = status === FriendshipStatus.MUTUAL;
    if (isMatch) {
      Analytics.trackEvent(AnalyticsEvent.FRIENDS_FRIEND_MATCHED, {
        initiator_profile_id: friendProfileId,
        added_profile_id: own,
      });
    }
    setOptimisticFriendshipStatus(friendProfileId, status);
    Analytics.trackEvent(AnalyticsEvent.FRIENDS_FRIEND_ADDED, {
      method: options.source,
      added_profile_id: friendProfileId,
    });
    if (isMatch) {
      if (options.openNewFriendScreen) openOverTabs('NewFriend', { newFriend: friend });
    } else if (options.showSuccessToast) {
      showToast({ title: t('common.friendRequestSent') });
    }
  };

  return {
    addFriend(addition: Addition) {
      const { profileId: friendProfileId } = addition.friend;
      if (profileId === undefined || onTheirWay.has(friendProfileId)) return;
      onTheirWay.add(friendProfileId);
      void add(profileId, addition).finally(() => onTheirWay.delete(friendProfileId));
    },
  };
}
