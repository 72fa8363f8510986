import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { ENVIRONMENT, ServiceSettings } from '#/core/settings/buildConstants';
import { useSignOut } from '#/hooks/auth/useSignOut';
import { useContactUs } from '#/hooks/contact/useContactUs';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { usePreventGoBack } from '#/hooks/navigation/useHandleGoBack';
import { useActiveProfile } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';

/**
 * The end of the road for a person whose identity couldn't be verified. Onboarding shows it as one of its
 * pages.
 */
export function VerificationLimitReachedScreen() {
  usePreventGoBack();
  const { t } = useLocalization();
  const { openEmail } = useContactUs();
  const { signOut } = useSignOut();
  const { verticalInset } = useVerticalInsets();
  const handle = useActiveProfile()?.handle ?? '';
  return (
    <View style={[styles.screen, verticalInset]}>
      <View style={styles.notice}>
        <OBText variant="40BoldTitle" align="center">
          {t('onboarding.unverified.icon')}
        </OBText>
        <OBText role="heading" variant="18BoldParagraph" align="center">
          {t('onboarding.unverified.title')}
        </OBText>
        <PressableOpacity onPress={() => openEmail({ subject: `Unverified Account ${handle}` })}>
          <OBText variant="12BoldParagraph" align="center">
            {t('onboarding.unverified.description', { supportEmail: ServiceSettings.supportEmail })}
          </OBText>
        </PressableOpacity>
      </View>
      {ENVIRONMENT !== 'prod' && (
        <ObluneMonoButton label={t('onboarding.unverified.button')} onPress={() => void signOut()} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: Color.BLACK_90_SOLID },
  notice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 24,
  },
});
