import { DeleteFeedPostDocument, type DeleteInvestorFeedPostInput } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { patchQueries } from '#/core/query/showChange';
import { change } from '#/services/changes/change';
import { refreshFeedPost } from '#/services/feed/feedPostActions';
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

const deleteFeedPost = ({ input, itemId }: Deletion) =>
  change({
    of: `post ${input.feedPostId}`,
    input,
    isRepeatable: true,
    async send(request) {
      await obluneFetch(DeleteFeedPostDocument, { input }, request)();
      removeFromLists(input.feedPostId);
    },
    refresh() {
      refreshFeedPost(input.feedPostId);
      if (itemId)
        void queryClient.invalidateQueries({ queryKey: operationKey('GetItemTrackPage', { itemId }) });
    },
  });

export const useDeleteFeedPost = () => ({ deleteFeedPost });
