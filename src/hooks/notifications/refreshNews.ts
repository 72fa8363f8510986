import type { ServerNavigationScreen } from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys as Keys, operationKey } from '#/core/query/queryKeys';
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

export function refreshNews({ screen }: ServerNavigation) {
  const names = screen ? (NEWS[screen] ?? []) : [];
  names.forEach((name) => void queryClient.invalidateQueries({ queryKey: operationKey(name) }));
}
