import { DeleteFeedPostReplyDocument } from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { change, operation } from '#/services/changes/change';
import { refreshReplies } from '#/services/feed/feedPostActions';
import type { MusicFeedPostReply } from '#/transformers/feed/types';
import { useDeletionSheet } from './useDeletionSheet';

const deleteReply = (reply: MusicFeedPostReply, profileId: number) => {
  const { feedPostId, feedPostReplyId } = reply;
  return change({
    of: `reply ${feedPostReplyId}`,
    ...operation(DeleteFeedPostReplyDocument, { input: { feedPostId, feedPostReplyId, profileId } }),
    isRepeatable: true,
    refresh() {
      refreshReplies(reply);
      void queryClient.invalidateQueries({
        queryKey: operationKey('GetMusicFeedPostReply', { feedPostReplyId }),
      });
    },
  });
};

export const useHandleOpenMusicFeedPostReplyActionSheet = () =>
  useDeletionSheet('musicFeed.actions.deleteReplyLabel', deleteReply);
