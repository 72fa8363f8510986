import { DeleteFeedPostReplyDocument, type DeleteReplyFeedPostInput } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { patchQueries } from '#/core/query/changeAtOnce';
import {
  useInvalidateGetMusicFeedPost,
  useInvalidateGetMusicFeedPostReplies,
  useInvalidateGetMusicFeedPostReply,
  useInvalidateGetProfileFeedPostReplies,
} from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useThemedActionSheet } from '#/hooks/sheets/useThemedActionSheet';
import { useActiveProfileId, useIsAdminRoleLevel } from '#/hooks/user/useUser';
import { reportFailure } from '#/services/toast/reportFailure';
import { getFeedPostChanges } from '#/transformers/feed/feedPostQueries';
import { countReply } from '#/transformers/feed/feedPostUpdates';
import type { MusicFeedPostReply } from '#/transformers/feed/types';

function useDeleteFeedPostReply() {
  const invalidateReplies = useInvalidateGetMusicFeedPostReplies();
  const invalidatePost = useInvalidateGetMusicFeedPost();
  const invalidateReply = useInvalidateGetMusicFeedPostReply();
  const invalidateProfileReplies = useInvalidateGetProfileFeedPostReplies();

  return async (input: DeleteReplyFeedPostInput, parentFeedPostReplyId?: number) => {
    const { feedPostId, feedPostReplyId, profileId } = input;
    try {
      await obluneFetch(DeleteFeedPostReplyDocument, { input })();
      if (!parentFeedPostReplyId) patchQueries(getFeedPostChanges(feedPostId, countReply(-1)));
    } catch (error) {
      reportFailure('[Feed] A reply could not be deleted', { error, feedPostReplyId });
    }
    invalidateReplies({ feedPostId, feedPostReplyId: parentFeedPostReplyId });
    invalidatePost(feedPostId);
    invalidateReply(feedPostReplyId);
    // Its thread no longer counts it.
    if (parentFeedPostReplyId) invalidateReply(parentFeedPostReplyId);
    invalidateProfileReplies(profileId);
  };
}

const DELETE = 0;

/** What the author of a reply, or an administrator, can do with it. */
export function useHandleOpenMusicFeedPostReplyActionSheet() {
  const { t } = useLocalization();
  const isAdmin = useIsAdminRoleLevel();
  const activeProfileId = useActiveProfileId();
  const deleteReply = useDeleteFeedPostReply();
  const { showActionSheetWithOptions } = useThemedActionSheet();

  const handleOpenActionSheet = (reply: MusicFeedPostReply) => {
    const { feedPostId, feedPostReplyId, author, parentFeedPostReplyId } = reply;
    const profileId = isAdmin ? author.id : activeProfileId;
    if (profileId === undefined) return;
    showActionSheetWithOptions(
      {
        options: [t('musicFeed.actions.deleteReplyLabel'), t('common.cancel')],
        destructiveButtonIndex: DELETE,
        cancelButtonIndex: 1,
      },
      (choice) => {
        if (choice === DELETE) {
          void deleteReply({ feedPostId, feedPostReplyId, profileId }, parentFeedPostReplyId);
        }
      },
    );
  };
  return { handleOpenActionSheet };
}
