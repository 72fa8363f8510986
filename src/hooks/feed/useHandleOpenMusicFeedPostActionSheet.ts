import { DeleteFeedPostDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { change } from '#/services/changes/change';
import { recountFeedPost, refreshFeedPost, removeFeedPost } from '#/services/feed/feedPostActions';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { useDeletionSheet } from './useDeletionSheet';

/** `profileId` is the author's, also when an administrator deletes. */
function deleteFeedPost({ feedPostId, item, repost }: MusicFeedPost, profileId: number) {
  const input = { feedPostId, profileId };
  return change({
    of: `post ${feedPostId}`,
    input,
    isRepeatable: true,
    async send(request) {
      await obluneFetch(DeleteFeedPostDocument, { input }, request)();
      removeFeedPost(feedPostId);
    },
    refresh() {
      refreshFeedPost(feedPostId);
      if (repost?.isQuotedRepost) void recountFeedPost(repost.originalPost.feedPostId);
      if (item)
        void queryClient.invalidateQueries({
          queryKey: operationKey('GetItemTrackPage', { itemId: item.itemId }),
        });
    },
  });
}

export const useHandleOpenMusicFeedPostActionSheet = () =>
  useDeletionSheet('musicFeed.actions.deleteLabel', deleteFeedPost);
