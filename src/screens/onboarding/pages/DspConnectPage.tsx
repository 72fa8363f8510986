import { useAtomValue } from 'jotai';
import { Image, StyleSheet, View } from 'react-native';

import { SkipDspOnboardingStepDocument, type DspConnectionProvider } from '#/api/oblune/graphql/generated';
import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { getDspProviderUi } from '#/components/music-services/dspProviderUi';
import { OBText } from '#/components/text/OBText';
import { passPerhapsMade } from '#/core/session/currentSession';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { canConnect } from '#/hooks/music-services/canConnect';
import { useDspConnect } from '#/hooks/music-services/useDspConnect';
import { useBusy } from '#/hooks/state/useBusy';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { change, operation } from '#/services/changes/change';
import { OnboardingScreenStepAtom } from '#/states/Onboarding/onboardingAtoms';
import { Color } from '#/theme/Color';
import { FontStyles } from '#/theme/FontStyles';
import { OnboardingContainer } from '../frame/OnboardingContainer';
import { useOnboardingPage } from '../frame/OnboardingContext';

export function DspConnectPage() {
  const { t } = useLocalization();
  const { bottom } = useVerticalInsets();
  const { goForward } = useOnboardingPage();
  const { connect, isPending, getIsPending } = useDspConnect();
  const { isBusy: isLeaving, run } = useBusy();
  const { providers } = useAtomValue(OnboardingScreenStepAtom('DspConnect'))?.data ?? {};
  const offered = Array.isArray(providers) ? (providers as DspConnectionProvider[]).filter(canConnect) : [];

  const handleConnect = async (provider: DspConnectionProvider) => {
    Analytics.trackEvent(AnalyticsEvent.ONBOARDING_DSP_CONNECT_CTA_TAPPED, { provider });
    const { success } = await connect(provider);
    if (success) await run(goForward);
  };

  const handleSkip = async () => {
    await change({
      of: 'music services in onboarding',
      ...operation(SkipDspOnboardingStepDocument, {}),
      isRepeatable: true,
    }).catch(passPerhapsMade);
    Analytics.trackEvent(AnalyticsEvent.ONBOARDING_DSP_CONNECT_SKIPPED);
    await goForward();
  };

  return (
    <OnboardingContainer
      nextHidden
      screen="DspConnect"
      title={{
        icon: <Image source={require('#/assets/images/headphone_emoji.webp')} style={styles.emoji} />,
        title: t('onboarding.dspConnect.title'),
      }}
    >
      <View style={[styles.content, { paddingBottom: bottom + 24 }]}>
        <View style={styles.providers}>
          {offered.length === 0 && (
            <OBText color={Color.WHITE_80} align="center">
              {t('dsp.noProviders')}
            </OBText>
          )}
          {offered.map((provider) => {
            const look = getDspProviderUi(provider);
            return (
              look && (
                <ObluneActionButton
                  key={provider}
                  colorVariant="secondary"
                  haptic="selection"
                  label={t('onboarding.dspConnect.connectCta', { provider: look.name })}
                  leadingIcon={look.icon}
                  iconSize={24}
                  isLoading={getIsPending(provider)}
                  disabled={isLeaving || isPending}
                  onPress={() => void handleConnect(provider)}
                  labelStyle={FontStyles['17BoltTitle']}
                  style={styles.provider}
                />
              )
            );
          })}
        </View>
        <ObluneMonoButton
          size="large"
          colorVariant="secondary"
          label={t('onboarding.dspConnect.skip')}
          isLoading={isLeaving}
          onPress={() => void run(handleSkip).catch(() => {})}
        />
      </View>
    </OnboardingContainer>
  );
}

const styles = StyleSheet.create({
  emoji: { width: 40, height: 40 },
  content: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 32,
    paddingHorizontal: 16,
  },
  providers: { alignSelf: 'stretch', gap: 12 },
  provider: { height: 64, borderRadius: 16 },
});
