import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FullScreenObluneEdges } from '#/components/layout/FullScreenObluneEdges';
import { LoggerService } from '#/core/logger/LoggerService';
import { GOOGLE_WEB_API_CLIENT_ID } from '#/core/settings/buildConstants';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { failureDetails } from '#/hooks/sign-in/providerFailure';
import { SignInProvider } from '#/hooks/sign-in/SignInProvider';
import { useAppleSignIn } from '#/hooks/sign-in/useAppleSignIn';
import { useGoogleSignIn } from '#/hooks/sign-in/useGoogleSignIn';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { DUSK_GRADIENT } from '#/theme/gradients';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import { LandingVideo } from './LandingVideo';
import { ProviderButton } from './ProviderButton';
import { TermsNote } from './TermsNote';
import { Wordmark } from './Wordmark';

/** Android has no sign-in with Apple, and Google's needs a client id. */
const OFFERED: SignInProvider[] = GOOGLE_WEB_API_CLIENT_ID
  ? [SignInProvider.GOOGLE, SignInProvider.EMAIL]
  : [SignInProvider.EMAIL];

export function LandingScreen() {
  const navigation = useNavigation();
  const { top, bottom } = useVerticalInsets();
  const googleSignIn = useGoogleSignIn();
  const appleSignIn = useAppleSignIn();
  const isSigningIn = useRef(false);
  const [wordmarkHeight, setWordmarkHeight] = useState<number>();

  const ways = {
    [SignInProvider.GOOGLE]: {
      event: AnalyticsEvent.LANDING_CONTINUE_WITH_GOOGLE_CLICKED,
      signIn: googleSignIn,
    },
    [SignInProvider.APPLE]: {
      event: AnalyticsEvent.LANDING_CONTINUE_WITH_APPLE_CLICKED,
      signIn: appleSignIn,
    },
    [SignInProvider.EMAIL]: {
      event: AnalyticsEvent.LANDING_CONTINUE_WITH_EMAIL_CLICKED,
      signIn: async () => navigation.navigate('SignUp'),
    },
  };

  const start = async (provider: SignInProvider) => {
    if (isSigningIn.current || !navigation.isFocused()) return;
    isSigningIn.current = true;
    const { event, signIn } = ways[provider];
    Analytics.trackEvent(event);
    try {
      await signIn();
    } catch (error) {
      LoggerService.warn('Error signing in', failureDetails(error));
    }
    isSigningIn.current = false;
  };

  return (
    <View style={styles.screen}>
      <LinearGradient {...DUSK_GRADIENT} style={StyleSheet.absoluteFill} />
      <LandingVideo />
      <View
        style={{ marginTop: top }}
        onLayout={({ nativeEvent }) => setWordmarkHeight(nativeEvent.layout.height)}
      >
        <Wordmark />
      </View>
      <View style={[styles.actions, { bottom: bottom + SPACING_VERTICAL[40] }]}>
        {OFFERED.map((provider) => (
          <ProviderButton key={provider} provider={provider} onPress={() => void start(provider)} />
        ))}
        <TermsNote />
      </View>
      {/* They frame the picture; over the wordmark they would look like a flaw in it. */}
      {wordmarkHeight !== undefined && <FullScreenObluneEdges padding={wordmarkHeight} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  actions: {
    position: 'absolute',
    left: SPACING_HORIZONTAL[16],
    right: SPACING_HORIZONTAL[16],
    gap: SPACING_VERTICAL[8],
  },
});
