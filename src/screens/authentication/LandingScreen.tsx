import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoggerService } from '#/core/logger/LoggerService';
import { GOOGLE_WEB_API_CLIENT_ID } from '#/core/settings/buildConstants';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { failureDetails } from '#/hooks/sign-in/providerFailure';
import { SignInProvider } from '#/hooks/sign-in/SignInProvider';
import { useAppleSignIn } from '#/hooks/sign-in/useAppleSignIn';
import { useGoogleSignIn } from '#/hooks/sign-in/useGoogleSignIn';
import { useBusy } from '#/hooks/state/useBusy';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { DUSK_GRADIENT } from '#/theme/gradients';
import { showErrorToast } from '#/services/toast/systemToasts';
import { LandingVideo } from './LandingVideo';
import { ProviderButton } from './ProviderButton';
import { TermsNote } from './TermsNote';
import { Wordmark } from './Wordmark';

/** Android has no sign-in with Apple, and Google's needs a client id. */
const OFFERED: SignInProvider[] = GOOGLE_WEB_API_CLIENT_ID
  ? [SignInProvider.GOOGLE, SignInProvider.EMAIL]
  : [SignInProvider.EMAIL];

export function LandingScreen() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { top, bottom } = useVerticalInsets();
  const googleSignIn = useGoogleSignIn();
  const appleSignIn = useAppleSignIn();
  const { run } = useBusy();
  const [asked, setAsked] = useState<SignInProvider | null>(null);

  const ways = {
    [SignInProvider.GOOGLE]: {
      event: AnalyticsEvent.LANDING_CONTINUE_WITH_GOOGLE_CLICKED,
      signIn: googleSignIn,
    },
    [SignInProvider.APPLE]: {
      event: AnalyticsEvent.LANDING_CONTINUE_WITH_APPLE_CLICKED,
      signIn: appleSignIn,
    },
  };

  const signInWith = async (provider: keyof typeof ways) => {
    if (!navigation.isFocused()) return;
    const { event, signIn } = ways[provider];
    Analytics.trackEvent(event);
    setAsked(provider);
    try {
      await signIn();
    } catch (error) {
      LoggerService.warn('Error signing in', failureDetails(error));
      if (navigation.isFocused()) showErrorToast(t('common.errors.tryAgain'));
    }
    setAsked(null);
  };

  const openForm = () => {
    if (!navigation.isFocused()) return;
    Analytics.trackEvent(AnalyticsEvent.LANDING_CONTINUE_WITH_EMAIL_CLICKED);
    navigation.navigate('SignUp');
  };

  return (
    <View style={styles.screen}>
      <LinearGradient {...DUSK_GRADIENT} style={StyleSheet.absoluteFill} />
      <LandingVideo />
      <View style={{ marginTop: top }}>
        <Wordmark />
      </View>
      <View style={[styles.actions, { bottom: bottom + 40 }]}>
        {OFFERED.map((provider) => (
          <ProviderButton
            key={provider}
            provider={provider}
            isLoading={provider === asked}
            onPress={() =>
              void run(async () => (provider === SignInProvider.EMAIL ? openForm() : signInWith(provider)))
            }
          />
        ))}
        <TermsNote />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  actions: { position: 'absolute', left: 16, right: 16, gap: 8 },
});
