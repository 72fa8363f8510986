import { StyleSheet, View } from 'react-native';

import { useFootPadding } from '#/components/auth-form/formLayout';
import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { Icon } from '#/components/icons/Icon';
import { FullScreenObluneEdges } from '#/components/layout/FullScreenObluneEdges';
import { LoopingVideo } from '#/components/media/LoopingVideo';
import { VideoPlayerErrorBoundary } from '#/components/media/VideoPlayerErrorBoundary';
import { OBText } from '#/components/text/OBText';
import { useSignOut } from '#/hooks/auth/useSignOut';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUserId } from '#/hooks/user/useUser';
import { useFrame } from '#/platform/frame';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { Color } from '#/theme/Color';

/** For people who live where the app may not play music yet. */
export function WaitlistPage() {
  const { t } = useLocalization();
  const { width, height } = useFrame();
  const { top } = useVerticalInsets();
  const paddingBottom = useFootPadding();
  const userId = useUserId();
  const { signOut } = useSignOut();

  const leave = () => {
    Analytics.trackEvent(AnalyticsEvent.ONBOARDING_WAITLIST_SCREEN_SIGNOUT_CLICKED);
    void signOut();
  };

  return (
    <View style={[styles.page, { width, height, paddingTop: top + 96, paddingBottom }]}>
      <FullScreenObluneEdges padding={20} />
      <View style={styles.texts}>
        <View style={styles.welcome}>
          <OBText role="heading" variant="16BoldTitle">
            {t('waitlist.title')}
          </OBText>
          <View style={styles.badge}>
            <Icon name="oblune" size={10} />
            <OBText variant="10MonoButton" transform="uppercase">
              {[t('waitlist.badgeLabel'), userId].filter(Boolean).join(' ')}
            </OBText>
          </View>
        </View>
        <OBText color={Color.WHITE_80} align="center">
          {t('waitlist.text1')}
        </OBText>
        <OBText variant="24BoldParagraph" align="center">
          {t('waitlist.text2')}
        </OBText>
      </View>
      <VideoPlayerErrorBoundary logMessage="The waiting list's emblem can't be played">
        <LoopingVideo
          source={require('#/assets/videos/rotating_oblune.mp4')}
          contentFit="contain"
          style={{ width: width / 2, aspectRatio: 2 }}
        />
      </VideoPlayerErrorBoundary>
      <ObluneActionButton colorVariant="secondary" label={t('waitlist.button.signOut')} onPress={leave} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 32,
    backgroundColor: Color.BLACK,
  },
  texts: { alignItems: 'center', gap: 16 },
  welcome: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 6,
    backgroundColor: Color.WHITE_10,
  },
});
