import { ActionSheet } from '#/components/sheets/ActionSheet';
import { useContactUs } from '#/hooks/contact/useContactUs';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { formatHandle } from '#/transformers/formatting/names';

export interface ActionItemProps {
  handle: string;
  /** Closes the sheet that the row stands in, and then does what it is given. */
  close(then?: () => void): void;
}

/** Tells the support team about somebody, from any action sheet. */
export function ReportActionItem({ handle, close }: ActionItemProps) {
  const { t } = useLocalization();
  const { openEmail } = useContactUs();
  const subject = t('profile.actions.report.emailSubject', { handle: formatHandle(handle) });
  return (
    <ActionSheet.Item
      label={t('profile.actions.report.label')}
      destructive
      onPress={() => close(() => void openEmail({ subject }))}
    />
  );
}
