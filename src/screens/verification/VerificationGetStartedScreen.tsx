import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useFootPadding } from '#/components/auth-form/formLayout';
import { Avatar } from '#/components/avatars/Avatar';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { EDGE_FADE_HEIGHT, EdgeFade } from '#/components/effects/EdgeFade';
import { Icon } from '#/components/icons/Icon';
import { Waiting } from '#/components/placeholders/Waiting';
import { OBText } from '#/components/text/OBText';
import { LoggerService } from '#/core/logger/LoggerService';
import { isSmallDevice } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import type { VerificationParamList } from '#/navigation/routes';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { Color } from '#/theme/Color';
import { MainStyles, disc } from '#/theme/layout';
import { useVerifiedElsewhere } from './useVerifiedElsewhere';
import { VerificationBanner } from './VerificationBanner';
import { VerificationInstructionsList } from './VerificationInstructionsList';

type Props = NativeStackScreenProps<VerificationParamList, 'GetStarted'>;

const isSmall = isSmallDevice();

export function VerificationGetStartedScreen({ navigation, route: { params } }: Props) {
  const { t } = useLocalization();
  const paddingBottom = useFootPadding();
  const profile = useActiveProfile();
  const hasProfile = profile !== null;
  useVerifiedElsewhere(params);

  // Its pictures load while the user reads.
  useEffect(() => navigation.preload('ConfirmYourPhoto', params), [navigation, params]);
  useEffect(() => {
    if (!hasProfile) LoggerService.warn('[Verification] Profile not found');
  }, [hasProfile]);

  const start = () => {
    if (!navigation.isFocused()) return;
    Analytics.trackEvent(AnalyticsEvent.VERIFICATION_GET_STARTED_CLICKED);
    navigation.navigate('ConfirmYourPhoto', params);
  };

  if (!profile) return <Waiting />;
  return (
    <View style={[MainStyles.fill, { paddingBottom }]}>
      <View style={MainStyles.fill}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <VerificationBanner look="green">{t('verification.getStarted.headerText')}</VerificationBanner>
          <View style={styles.person}>
            <View>
              <Avatar
                size={isSmall ? 80 : 160}
                imageAvatarProps={{ src: profile.picture }}
                letterAvatarProps={{
                  text: profile.name,
                  avatarColourMix: profile.avatarColourMix,
                  fontSize: 18,
                }}
              />
              <Icon name="verified" size={isSmall ? 32 : 40} style={styles.badge} />
            </View>
            <OBText variant="18BoldParagraph" align="center" allowFontScaling={!isSmall}>
              {t('verification.getStarted.imageCaption')}
            </OBText>
          </View>
          <VerificationInstructionsList />
          <View style={styles.footer}>
            <View style={styles.marker}>
              <OBText variant="10BoldParagraph" color={Color.WHITE_50}>
                ?
              </OBText>
            </View>
            <OBText variant="12RegularParagraph" color={Color.WHITE_50} style={MainStyles.fill}>
              {t('verification.getStarted.footerText')}
            </OBText>
          </View>
        </ScrollView>
        <EdgeFade edge="bottom" />
      </View>
      <ObluneMonoButton
        size="large"
        colorVariant="blue"
        label={t('verification.getStarted.button')}
        onPress={start}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: isSmall ? 12 : 24, paddingHorizontal: 16, paddingBottom: EDGE_FADE_HEIGHT },
  person: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  badge: { position: 'absolute', right: 0, bottom: 0 },
  footer: { flexDirection: 'row', gap: 8 },
  marker: { ...disc(18), borderWidth: 1, borderColor: Color.WHITE_50 },
  button: { marginHorizontal: 16 },
});
