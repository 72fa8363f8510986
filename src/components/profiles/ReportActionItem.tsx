import { ActionSheet } from '#/components/sheets/ActionSheet';
import { useContactUs } from '#/hooks/contact/useContactUs';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { formatHandle } from '#/transformers/formatting/names';

/** Tells the support team about somebody, from any action sheet. */
export function ReportActionItem({ handle }: { handle: string }) {
  const { t } = useLocalization();
  const { openEmail } = useContactUs();
  const subject = t('profile.actions.report.emailSubject', { handle: formatHandle(handle) });
  return (
    <ActionSheet.Item
      label={t('profile.actions.report.label')}
      destructive
      onPress={() => void openEmail({ subject })}
    />
  );
}
