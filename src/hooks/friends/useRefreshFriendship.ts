import { FeedScope } from '#/api/oblune/graphql/generated';
import {
  useInvalidateGetFriendRequests,
  useInvalidateGetFriends,
  useInvalidateGetMusicFeedPostLikes,
  useInvalidateGetMusicFeedPostsByScope,
  useInvalidateGetProfileFriends,
  useInvalidateGetUnmessagedFriends,
  useInvalidatePublicProfile,
} from '#/hooks/invalidation/useInvalidations';

/** Reloads whatever tells how two profiles stand to each other. */
export function useRefreshFriendship() {
  const invalidatePublicProfile = useInvalidatePublicProfile();
  const invalidateFriends = useInvalidateGetFriends();
  const invalidateFriendRequests = useInvalidateGetFriendRequests();
  const invalidateProfileFriends = useInvalidateGetProfileFriends();
  const invalidateUnmessagedFriends = useInvalidateGetUnmessagedFriends();
  const invalidateFeedPosts = useInvalidateGetMusicFeedPostsByScope();
  const invalidatePostLikes = useInvalidateGetMusicFeedPostLikes();

  return (profileId: number, friendProfileId: number) => {
    invalidatePublicProfile(friendProfileId);
    invalidateFriends(profileId);
    invalidateFriendRequests(profileId);
    invalidateProfileFriends();
    invalidateUnmessagedFriends(profileId);
    invalidateFeedPosts(FeedScope.FRIENDS);
    invalidatePostLikes();
  };
}
