import {
  DeleteFeedPostDocument,
  FeedScope,
  type DeleteInvestorFeedPostInput,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { patchQueries } from '#/core/query/changeAtOnce';
import {
  useInvalidateGetItemPosts,
  useInvalidateGetMusicFeedPost,
  useInvalidateGetMusicFeedPosts,
  useInvalidateGetMusicFeedPostsByScope,
  useInvalidateItemTrackPage,
} from '#/hooks/invalidation/useInvalidations';
import { reportFailure } from '#/services/toast/reportFailure';
import { removeFromMusicFeedPostPages } from '#/transformers/feed/feedPostPages';
import { FEED_POST_LIST_KEYS } from '#/transformers/feed/feedPostQueries';

interface Deletion {
  /** `profileId` is the author's, also when an administrator deletes. */
  input: DeleteInvestorFeedPostInput;
  /** The release that the post is about. */
  itemId?: number;
}

const removeFromLists = (feedPostId: number) =>
  patchQueries(
    FEED_POST_LIST_KEYS.map((key) => ({
      key,
      update: (data: Parameters<typeof removeFromMusicFeedPostPages>[0]) =>
        removeFromMusicFeedPostPages(data, feedPostId),
    })),
  );

export function useDeleteFeedPost() {
  const invalidatePost = useInvalidateGetMusicFeedPost();
  const invalidateProfilePosts = useInvalidateGetMusicFeedPosts();
  const invalidateScope = useInvalidateGetMusicFeedPostsByScope();
  const invalidateItemPosts = useInvalidateGetItemPosts();
  const invalidateTrackPage = useInvalidateItemTrackPage();

  const deleteFeedPost = async ({ input, itemId }: Deletion) => {
    const { feedPostId, profileId } = input;
    try {
      await obluneFetch(DeleteFeedPostDocument, { input })();
      removeFromLists(feedPostId);
    } catch (error) {
      reportFailure('[Feed] A post could not be deleted', { error, feedPostId });
    }
    invalidatePost(feedPostId);
    invalidateProfilePosts(profileId);
    invalidateScope(FeedScope.FRIENDS);
    if (!itemId) return;
    invalidateItemPosts({ itemId });
    invalidateTrackPage({ itemId });
  };
  return { deleteFeedPost };
}
