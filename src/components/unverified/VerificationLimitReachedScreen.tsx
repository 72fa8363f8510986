import { ANIMATED_BUTTON_BOTTOM_SPACING } from '#/components/auth-form/formLayout';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { ENVIRONMENT, ServiceSettings } from '#/core/settings/buildConstants';
import { useSignOut } from '#/hooks/auth/useSignOut';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { usePreventGoBack } from '#/hooks/navigation/useHandleGoBack';
import { useActiveProfile } from '#/hooks/user/useUser';
import { SupportNotice } from './SupportNotice';

/**
 * The end of the road for a person whose identity couldn't be verified. Onboarding shows it as one of its
 * pages.
 */
export function VerificationLimitReachedScreen() {
  usePreventGoBack();
  const { t } = useLocalization();
  const { signOut } = useSignOut();
  const handle = useActiveProfile()?.handle ?? '';
  return (
    <SupportNotice
      title={`${t('onboarding.unverified.icon')} ${t('onboarding.unverified.title')}`}
      description={t('onboarding.unverified.description', { supportEmail: ServiceSettings.supportEmail })}
      subject={`Unverified Account ${handle}`}
    >
      {ENVIRONMENT !== 'prod' && (
        <ObluneMonoButton
          colorVariant="tertiary"
          label={t('onboarding.unverified.button')}
          onPress={() => void signOut()}
          style={{ marginBottom: ANIMATED_BUTTON_BOTTOM_SPACING }}
        />
      )}
    </SupportNotice>
  );
}
