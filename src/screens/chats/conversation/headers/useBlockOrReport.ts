import { useContactUs } from '#/hooks/contact/useContactUs';
import { useLocalization } from '#/hooks/localization/useLocalization';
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
  const { openBlockingAlert } = useProfileGlobalActions();
  const name = formatHandle(handle);

  const block = async () => {
    if (profileId && (await openBlockingAlert({ handle: name, profileId }))) onBlocked();
  };
  const report = () => openEmail({ subject: t('profile.actions.report.emailSubject', { handle: name }) });

  return () => {
    keyboard.dismiss();
    showActionSheetWithOptions(
      {
        options: [t('common.block'), t('profile.actions.report.label'), t('common.cancel')],
        cancelButtonIndex: 2,
        destructiveButtonIndex: [0, 1],
      },
      (index) => [block, report][index ?? -1]?.(),
    );
  };
}
