import {
  DeleteFeedPostDocument,
  DeleteFeedPostReplyDocument,
  type GetMusicFeedPostQuery,
  type GetMusicFeedPostReplyQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { patchRow, patchRows } from '#/core/query/patchRows';
import { InvalidateQueryKeys, operationKey } from '#/core/query/queryKeys';
import { patchQueries } from '#/core/query/showChange';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useThemedActionSheet } from '#/hooks/sheets/useThemedActionSheet';
import { useActiveProfileId, useIsAdminRoleLevel } from '#/hooks/user/useUser';
import type { TranslationKey } from '#/localization/translator';
import { change } from '#/services/changes/change';
import {
  recountFeedPost,
  refreshFeedPost,
  refreshReplies,
  removeFeedPost,
} from '#/services/feed/feedPostActions';
import type { MusicFeedPost, MusicFeedPostReply, ProfileFeedPostReply } from '#/transformers/feed/types';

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
      // Its own screen would show it until it is read again.
      patchQueries([
        {
          key: operationKey('GetMusicFeedPost', { feedPostId }),
          update: ({ feedPost }: GetMusicFeedPostQuery) => ({
            feedPost: { ...feedPost, deletedAt: new Date().toISOString() },
          }),
        },
        patchRows<ProfileFeedPostReply>([InvalidateQueryKeys.GetProfileFeedPostReplies], (rows) =>
          rows.filter(({ post }) => post.feedPostId !== feedPostId),
        ),
      ]);
    },
    refresh() {
      // What quotes it may be open.
      void queryClient.invalidateQueries({
        queryKey: operationKey('GetMusicFeedPost'),
        predicate: ({ state }) =>
          (state.data as GetMusicFeedPostQuery | undefined)?.feedPost.originalPost?.feedPostId === feedPostId,
      });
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
  const input = { feedPostId, feedPostReplyId, profileId };
  const isThis = (other: MusicFeedPostReply) => other.feedPostReplyId === feedPostReplyId;
  return change({
    of: `reply ${feedPostReplyId}`,
    input,
    isRepeatable: true,
    async send(request) {
      await obluneFetch(DeleteFeedPostReplyDocument, { input }, request)();
      // Until it is read again, it would stand there as if nothing had been done.
      patchQueries([
        // Only one that was answered keeps its place.
        patchRows<MusicFeedPostReply>([InvalidateQueryKeys.GetMusicFeedPostReplies], (rows) =>
          rows.filter((row) => !isThis(row) || row.replyCount > 0),
        ),
        patchRow([InvalidateQueryKeys.GetMusicFeedPostReplies], isThis, () => ({ isDeleted: true })),
        {
          key: operationKey('GetMusicFeedPostReply', { feedPostReplyId }),
          update: ({ feedPostReply }: GetMusicFeedPostReplyQuery) => ({
            feedPostReply: { ...feedPostReply, deletedAt: new Date().toISOString() },
          }),
        },
        patchRows<ProfileFeedPostReply>([InvalidateQueryKeys.GetProfileFeedPostReplies], (rows) =>
          rows.filter((row) => !isThis(row.reply)),
        ),
      ]);
    },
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
