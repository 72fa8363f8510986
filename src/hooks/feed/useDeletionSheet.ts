import { useLocalization } from '#/hooks/localization/useLocalization';
import { useThemedActionSheet } from '#/hooks/sheets/useThemedActionSheet';
import { useActiveProfileId, useIsAdminRoleLevel } from '#/hooks/user/useUser';
import type { TranslationKey } from '#/localization/translator';
import type { MusicFeedPost } from '#/transformers/feed/types';

const DELETE = 0;

/** What the author of a post or a reply, or an administrator, can do with it. */
export function useDeletionSheet<Said extends Pick<MusicFeedPost, 'author'>>(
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
