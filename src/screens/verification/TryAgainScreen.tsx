import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import { ANIMATED_BUTTON_BOTTOM_SPACING } from '#/components/auth-form/formLayout';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { IconButton } from '#/components/icons/IconButton';
import { OBText } from '#/components/text/OBText';
import { useContactUs } from '#/hooks/contact/useContactUs';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { usePreventGoBack } from '#/hooks/navigation/useHandleGoBack';
import { useActiveProfile } from '#/hooks/user/useUser';
import type { VerificationParamList } from '#/navigation/routes';
import { Color } from '#/theme/Color';
import { SPACING } from '#/theme/spacing';

type Props = NativeStackScreenProps<VerificationParamList, 'TryAgain'>;

const TEXTS = {
  NotSamePerson: 'noMatch',
  FingerNotDetected: 'noIndexFinger',
  NotASelfie: 'notSelfie',
  AgeMismatch: 'failedAgeCheck',
  CelebrityDetected: 'celebrityDetected',
  transient: 'transient',
} as const;

const textOf = (reason?: string) => TEXTS[reason as keyof typeof TEXTS] ?? 'unknown';

export function TryAgainScreen({ navigation, route: { params } }: Props) {
  const { t } = useLocalization();
  const { top, bottom } = useVerticalInsets();
  const { openEmail } = useContactUs();
  const profile = useActiveProfile();
  const hasReachedMaxAttempts = params?.hasReachedMaxAttempts ?? false;
  const reason = textOf(params?.failureReason);
  usePreventGoBack();

  const contactUs = () =>
    openEmail({ subject: t('verification.tryAgain.emailSubject', { handle: profile?.handle ?? '' }) });

  return (
    <View
      style={[styles.screen, { paddingTop: top, paddingBottom: bottom + ANIMATED_BUTTON_BOTTOM_SPACING }]}
    >
      <View style={styles.header}>
        <OBText variant="14BoldParagraph" align="center">
          {t('verification.tryAgain.title')}
        </OBText>
        {hasReachedMaxAttempts && (
          <IconButton
            icon="closeX"
            size={20}
            accessibilityLabel={t('common.close')}
            onPress={() => navigation.getParent()?.goBack()}
            style={styles.close}
          />
        )}
      </View>
      <View style={styles.middle}>
        <View role="alert" style={styles.box}>
          <OBText variant="48BoldTitle">😞</OBText>
          <OBText variant="18BoldParagraph" align="center">
            {t(`verification.tryAgain.error.${reason}.title`)}
          </OBText>
          <OBText variant="12BoldParagraph" align="center">
            {t(`verification.tryAgain.error.${reason}.description`)}
          </OBText>
        </View>
      </View>
      <View style={styles.buttons}>
        <ObluneMonoButton
          size="large"
          label={t('verification.tryAgain.button')}
          onPress={() => navigation.popToTop()}
          style={styles.button}
        />
        {hasReachedMaxAttempts && (
          <ObluneMonoButton
            size="large"
            colorVariant="secondary"
            label={t('settings.contactUs.label')}
            onPress={contactUs}
            style={styles.button}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: SPACING.lg },
  header: { justifyContent: 'center', paddingVertical: SPACING[20] },
  close: { position: 'absolute', right: 0 },
  middle: { flex: 1, justifyContent: 'center' },
  box: {
    alignItems: 'center',
    gap: SPACING.md,
    padding: SPACING.xl,
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.BLUE,
  },
  buttons: { flexDirection: 'row', gap: SPACING.sm },
  button: { flex: 1 },
});
