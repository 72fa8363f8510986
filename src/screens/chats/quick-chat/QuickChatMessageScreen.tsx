import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { BlastImages } from '#/components/blast/BlastImages';
import { BlastModerationFailedCard } from '#/components/blast/BlastModerationFailedCard';
import { BlastSendingOverlayAnimation } from '#/components/blast/BlastSendingOverlayAnimation';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { TRANSPARENT_MODAL_OVERLAY_COLOR } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { MAKE_ROOM } from '#/theme/motion';
import { BlastMessageButton, DirectMessageButton } from './ModeButtons';
import { QuickChatMessageFooter } from './QuickChatMessageFooter';
import { useQuickChatMessageScreen } from './useQuickChatMessageScreen';

const MODES_TOP = 160;
const MODES_ENTER = FadeIn.delay(300);

/** Writes to one person, or to many at once, over the screen that the person was on. */
export function QuickChatMessageScreen(props: ScreenProps<'QuickChatMessage'>) {
  const { t } = useLocalization();
  const screen = useQuickChatMessageScreen(props);
  const { status, messageType, updateMessageType, product, close } = screen;
  const isWriting = status === 'idle';
  const isBlast = messageType === 'blast';

  const submit = () => {
    // The keyboard's key is pressed where the button waits.
    if (screen.isSendingDirectMessage) return;
    void (isBlast ? screen.onSendBlastMessage() : screen.onSendMessage(screen.message, false));
  };

  return (
    <View style={styles.screen}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
        disabled={!isWriting && status !== 'blastSentShown'}
        onPress={close}
        style={StyleSheet.absoluteFill}
      />
      {status === 'animationRunning' && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <BlastSendingOverlayAnimation status={status} />
        </View>
      )}
      {status === 'moderationFailed' ? (
        <View pointerEvents="box-none" style={styles.middle}>
          <BlastModerationFailedCard floating onClose={screen.onCloseModerationFailed} />
        </View>
      ) : (
        <View pointerEvents="box-none" style={styles.column}>
          <View pointerEvents="none" style={isWriting ? styles.above : MainStyles.fill} />
          {product && (
            <Animated.View
              role="radiogroup"
              pointerEvents="box-none"
              entering={MODES_ENTER}
              layout={MAKE_ROOM}
              style={styles.modes}
            >
              {status === 'animationRunning' || status === 'blastSentShown' ? (
                <BlastImages images={screen.images} status={status} onEndAnimation={screen.onEndAnimation} />
              ) : (
                <BlastMessageButton
                  {...props.route.params}
                  product={product}
                  isLoading={status === 'sending'}
                  isSelected={isBlast || status === 'sending'}
                  updateMessageType={updateMessageType}
                />
              )}
              {isWriting && (!isBlast || !screen.isSendingDirectMessage) && (
                <DirectMessageButton isSelected={!isBlast} updateMessageType={updateMessageType} />
              )}
            </Animated.View>
          )}
          <View pointerEvents="none" style={MainStyles.fill} />
          {isWriting && (
            <QuickChatMessageFooter
              message={screen.message}
              onChangeText={screen.setMessage}
              onSubmit={submit}
              onPressQuickMessage={(message) => void screen.onSendMessage(message, true)}
              isBlast={isBlast && !!product}
              recipients={product?.settings.recipients}
              isLoading={screen.isSendingDirectMessage}
              onKeyboardClosed={() => !screen.isSendingDirectMessage && close()}
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: TRANSPARENT_MODAL_OVERLAY_COLOR },
  middle: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  column: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  // The keyboard may leave less.
  above: { height: MODES_TOP, flexShrink: 1 },
  modes: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
});
