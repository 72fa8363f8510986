import { useLocalization } from '#/hooks/localization/useLocalization';
import { useThemedActionSheet } from '#/hooks/sheets/useThemedActionSheet';
import { useActiveProfileId, useIsAdminRoleLevel } from '#/hooks/user/useUser';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { useDeleteFeedPost } from './useDeleteFeedPost';

const DELETE = 0;

/** What the author of a post, or an administrator, can do with it. */
export function useHandleOpenMusicFeedPostActionSheet() {
  const { t } = useLocalization();
  const isAdmin = useIsAdminRoleLevel();
  const activeProfileId = useActiveProfileId();
  const { deleteFeedPost } = useDeleteFeedPost();
  const { showActionSheetWithOptions } = useThemedActionSheet();

  const handleOpenActionSheet = ({ feedPostId, author, item }: MusicFeedPost) => {
    const profileId = isAdmin ? author.id : activeProfileId;
    if (profileId === undefined) return;
    showActionSheetWithOptions(
      {
        options: [t('musicFeed.actions.deleteLabel'), t('common.cancel')],
        destructiveButtonIndex: DELETE,
        cancelButtonIndex: 1,
      },
      (choice) => {
        if (choice === DELETE) {
          void deleteFeedPost({ input: { feedPostId, profileId }, itemId: item?.itemId });
        }
      },
    );
  };
  return { handleOpenActionSheet };
}
