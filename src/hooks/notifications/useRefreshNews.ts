import type { ServerNavigationScreen } from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys as Keys, operationKey } from '#/core/query/queryKeys';
import { useInvalidateInviteGatedQueries } from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { ServerNavigation } from '#/navigation/transformServerNavigation';

/** The lists that hold what a notification is about; its screen may be open already and hold older data. */
const NEWS: { [Screen in ServerNavigationScreen]?: string[] } = {
  Friends: [Keys.GetFriendRequests, Keys.GetFriends, 'ActivityTabCounts'],
  Feed_Post: ['GetMusicFeedPost', Keys.GetMusicFeedPostReplies],
  Feed_Post_Reply: ['GetMusicFeedPostReply', Keys.GetMusicFeedPostReplies],
  Profile_Landing: [Keys.GetFriends, 'GetPublicProfilePage'],
  Profile_Messages: [Keys.InitialNotificationMessages],
  Profile_Viewers: ['GetProfileViewers', 'ActivityTabCounts'],
};

/** Somebody whom the person has invited is here. */
const FRIEND_JOINED = 'REFERRAL_FRIENDSHIP';

export function useRefreshNews() {
  const profileId = useActiveProfileId();
  const invalidateInviteGatedQueries = useInvalidateInviteGatedQueries();
  return ({ screen, params }: ServerNavigation) => {
    const names = screen ? (NEWS[screen] ?? []) : [];
    names.forEach((name) => void queryClient.invalidateQueries({ queryKey: operationKey(name) }));
    if (params.notificationType === FRIEND_JOINED) invalidateInviteGatedQueries({ profileId });
  };
}
