import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import { useFootPadding } from '#/components/auth-form/formLayout';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { BackButton } from '#/components/header/BackButton';
import { HeaderFrame } from '#/components/header/HeaderFrame';
import { OBText } from '#/components/text/OBText';
import { useContactUs } from '#/hooks/contact/useContactUs';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { usePreventGoBack } from '#/hooks/navigation/useHandleGoBack';
import { useActiveProfile } from '#/hooks/user/useUser';
import type { VerificationParamList } from '#/navigation/routes';
import { Color } from '#/theme/Color';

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
  const paddingBottom = useFootPadding();
  const { openEmail } = useContactUs();
  const profile = useActiveProfile();
  const hasReachedMaxAttempts = params?.hasReachedMaxAttempts ?? false;
  const reason = textOf(params?.failureReason);
  usePreventGoBack();

  const contactUs = () =>
    openEmail({ subject: t('verification.tryAgain.emailSubject', { handle: profile?.handle ?? '' }) });

  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <HeaderFrame
        title={<OBText variant="14BoldParagraph">{t('verification.tryAgain.title')}</OBText>}
        right={
          hasReachedMaxAttempts && (
            <BackButton noPadding icon="closeX" onPress={() => navigation.getParent()?.goBack()} />
          )
        }
      />
      <View style={styles.middle}>
        <View role="alert" aria-live="assertive" style={styles.box}>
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
  screen: { flex: 1, paddingHorizontal: 16 },
  middle: { flex: 1, justifyContent: 'center' },
  box: {
    alignItems: 'center',
    gap: 12,
    padding: 24,
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.BLUE,
  },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
});
