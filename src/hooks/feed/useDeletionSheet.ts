import { DeleteFeedPostDocument, DeleteFeedPostReplyDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useThemedActionSheet } from '#/hooks/sheets/useThemedActionSheet';
import { useActiveProfileId, useIsAdminRoleLevel } from '#/hooks/user/useUser';
import type { TranslationKey } from '#/localization/translator';
import { change, operation } from '#/services/changes/change';
import {
  recountFeedPost,
  refreshFeedPost,
  refreshReplies,
  removeFeedPost,
} from '#/services/feed/feedPostActions';
import type { MusicFeedPost, MusicFeedPostReply } from '#/transformers/feed/types';

const DELETE = 0;

/** What the author of a post or a reply, or an administrator, can do with it. */
function useDeletionSheet<Said extends Pick<MusicFeedPost, 'author'>>(
  label: TranslationKey,
  remove: (said: Said, profileId: number) => unknown,
) {
  const { t } = useLocalization();
  const isAdmin = useIsAdminRoleLevel();
  const activeProfileId = useActiveProfileId();
  const { showActionSheetWithOptions } = useThemedActionSheet();

  const handleOpenActionSheet = (said: Said) => {
    const profileId = isAdmin ? said.author.id : activeProfileId;
    if (profileId === undefined) return;
    showActionSheetWithOptions(
      { options: [t(label), t('common.cancel')], destructiveButtonIndex: DELETE, cancelButtonIndex: 1 },
      (choice) => {
        if (choice === DELETE) remove(said, profileId);
      },
    );
  };
  return { handleOpenActionSheet };
}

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
