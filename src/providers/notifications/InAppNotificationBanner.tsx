import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Avatar } from '#/components/avatars/Avatar';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { ObluneLogo } from '#/components/icons/ObluneLogo';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useInAppNotification } from '#/hooks/notifications/useInAppNotification';
import { useNavigateFirebaseMessages } from '#/hooks/notifications/useNavigateFirebaseMessages';
import type { PushMessage } from '#/platform/push';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';
import { FLOATING_SHADOW } from '#/theme/shadows';
import { ReplyField } from './ReplyField';

const PICTURE_SIZE = 40;
const DISMISS_DISTANCE = 12;

interface Props {
  notification: PushMessage;
  onReply?: () => void;
}

/** A press opens what it is about, a swipe up dismisses it. */
export function InAppNotificationBanner({ notification, onReply }: Props) {
  const { t } = useLocalization();
  const { top } = useVerticalInsets();
  const { dismissNotification, showKeyboard, replyToMessage } = useInAppNotification();
  const { inAppNotificationNavigate } = useNavigateFirebaseMessages();
  const { title, body, data } = notification;

  const open = () => {
    dismissNotification();
    void inAppNotificationNavigate(notification);
  };
  const swipe = Gesture.Pan().onEnd(({ translationY }) => {
    'worklet';
    if (translationY < -DISMISS_DISTANCE) scheduleOnRN(dismissNotification);
  });

  return (
    <GestureDetector gesture={swipe}>
      <Animated.View
        role="alert"
        aria-live="assertive"
        entering={FadeInUp.duration(200)}
        exiting={FadeOutUp.duration(150)}
        style={[styles.banner, { top }]}
      >
        <View style={styles.row}>
          <PressableOpacity haptic="selection" onPress={open} style={styles.message}>
            {data.image ? (
              <Avatar size={PICTURE_SIZE} imageAvatarProps={{ src: data.image }} />
            ) : (
              <View style={styles.logo}>
                <ObluneLogo width={20} height={12} />
              </View>
            )}
            <View style={styles.texts}>
              {!!title && (
                <OBText variant="14BoldParagraph" numberOfLines={1}>
                  {title}
                </OBText>
              )}
              {!!body && (
                <OBText color={Color.WHITE_80} numberOfLines={2}>
                  {body}
                </OBText>
              )}
            </View>
          </PressableOpacity>
          {onReply && !showKeyboard && (
            <ObluneMonoButton
              size="small"
              colorVariant="secondary"
              label={t('chat.message.reply')}
              onPress={onReply}
            />
          )}
        </View>
        {showKeyboard && <ReplyField onSend={replyToMessage} />}
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: 8,
    right: 8,
    zIndex: 1000,
    gap: 12,
    padding: 12,
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_81_SOLID,
    ...FLOATING_SHADOW,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  message: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { ...disc(PICTURE_SIZE), backgroundColor: Color.BLACK },
  texts: { flex: 1, gap: 4 },
});
