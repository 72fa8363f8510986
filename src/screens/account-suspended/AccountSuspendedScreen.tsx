import { SupportNotice } from '#/components/unverified/SupportNotice';
import { ServiceSettings } from '#/core/settings/buildConstants';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';

export function AccountSuspendedScreen({ route }: ScreenProps<'AccountSuspended'>) {
  const { t } = useLocalization();
  return (
    <SupportNotice
      title={t('auth.accountSuspended.title')}
      description={t('auth.accountSuspended.description', { supportEmail: ServiceSettings.supportEmail })}
      subject={`Account Suspended - ${route.params.userIdentifier}`}
    />
  );
}
