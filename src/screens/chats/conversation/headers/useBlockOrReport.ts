import { useContactUs } from '#/hooks/contact/useContactUs';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlockStatus } from '#/hooks/profiles/useBlockStatus';
import { useGetPublicProfile } from '#/hooks/profiles/useGetPublicProfile';
import { useProfileGlobalActions } from '#/hooks/profiles/useProfileGlobalActions';
import { useThemedActionSheet } from '#/hooks/sheets/useThemedActionSheet';
import { keyboard } from '#/platform/keyboard';
import { formatHandle } from '#/transformers/formatting/names';

interface Person {
  profileId?: number;
  handle?: string;
  onBlocked(): void;
}

/** The menu for blocking or reporting somebody. */
export function useBlockOrReport({ profileId, handle, onBlocked }: Person) {
  const { t } = useLocalization();
  const { openEmail } = useContactUs();
  const { showActionSheetWithOptions } = useThemedActionSheet();
  const { openBlockingAlert, openUnblockingAlert } = useProfileGlobalActions();
  const { data: profile } = useGetPublicProfile({ profileId });
  const { isBlockedByMe } = useBlockStatus(profile?.blockStatus);
  const name = formatHandle(handle);

  const block = async () => {
    if (!profileId) return;
    if (isBlockedByMe) await openUnblockingAlert({ handle: name, profileId });
    else if (await openBlockingAlert({ handle: name, profileId })) onBlocked();
  };
  const report = () => openEmail({ subject: t('profile.actions.report.emailSubject', { handle: name }) });

  return () => {
    keyboard.dismiss();
    showActionSheetWithOptions(
      {
        options: [
          t(isBlockedByMe ? 'common.unblock' : 'common.block'),
          t('profile.actions.report.label'),
          t('common.cancel'),
        ],
        cancelButtonIndex: 2,
        destructiveButtonIndex: [0, 1],
      },
      (index) => [block, report][index ?? -1]?.(),
    );
  };
}
