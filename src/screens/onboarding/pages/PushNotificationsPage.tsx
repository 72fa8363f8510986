import { useAtomValue } from 'jotai';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { LottieIcon } from '#/components/icons/LottieIcon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFirebaseMessaging } from '#/hooks/notifications/useFirebaseMessaging';
import { Permission, useDevicePermissions } from '#/hooks/permissions/useDevicePermissions';
import { useBusy } from '#/hooks/state/useBusy';
import { useUserSettings } from '#/hooks/user/useUser';
import { useReducedMotion } from '#/platform/reduced-motion';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { NotificationPermissionAtom } from '#/states/Navigation/notificationAtoms';
import { OnboardingContainer } from '../frame/OnboardingContainer';
import { useOnboardingPage } from '../frame/OnboardingContext';

const BOB: CSSAnimationProperties = {
  animationName: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: -12 }] } },
  animationDuration: 500,
  animationTimingFunction: 'linear',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
};

const trackCompleted = () => Analytics.trackEvent(AnalyticsEvent.ONBOARDING_NOTIFICATIONS_STEP_COMPLETED);

export function PushNotificationsPage() {
  const { t } = useLocalization();
  const isStill = useReducedMotion();
  const { goForward } = useOnboardingPage();
  const { offerSettingsFor } = useDevicePermissions();
  const { requestNotificationsPermission } = useFirebaseMessaging();
  const isGranted = useAtomValue(NotificationPermissionAtom).data?.granted ?? false;
  const { notifications } = useUserSettings() ?? {};
  const { run } = useBusy();

  const allow = async () => {
    trackCompleted();
    if (!isGranted) {
      const accepted = await requestNotificationsPermission();
      if (!accepted) offerSettingsFor(Permission.Notification);
      Analytics.trackEvent(AnalyticsEvent.ONBOARDING_NOTIFICATIONS_ACCESS_RESOLVED, { accepted });
    }
    await goForward();
  };

  return (
    <OnboardingContainer
      screen="PushNotifications"
      title={{
        icon: <LottieIcon source={require('#/assets/motion/megaphone.json')} />,
        title: t('onboarding.pushNotifications.title'),
        description: t('onboarding.pushNotifications.subtitle'),
      }}
      nextHidden={!(notifications && isGranted)}
      onNext={trackCompleted}
    >
      <View style={styles.content}>
        <View>
          <Image source={require('#/assets/images/push_notification.webp')} style={styles.picture} />
          <PressableOpacity
            haptic="soft"
            hitSlop={0}
            accessibilityLabel={t('onboarding.pushNotifications.allow')}
            onPress={() => void run(allow)}
            style={styles.allow}
          />
        </View>
        <View aria-hidden style={styles.pointer}>
          <Animated.View style={[styles.hand, !isStill && BOB]}>
            <OBText variant="40BoldTitle" align="center">
              👆
            </OBText>
          </Animated.View>
        </View>
      </View>
    </OnboardingContainer>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingBottom: 96 },
  picture: { width: 270, height: 160 },
  allow: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 44 },
  pointer: { width: 270, alignItems: 'flex-end' },
  hand: { width: 135 },
});
