import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { QuickMessageRow } from '#/components/chats/quick-messages/QuickMessageRow';
import { DEFAULT_QUICK_MESSAGES } from '#/components/chats/quick-messages/quickMessages';
import { MessageSubmitButton } from '#/components/chats/sending/MessageSubmitButton';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { ObluneTextInput, type ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useKeyboardHeight } from '#/platform/keyboard';
import { useKeyboardPutAway } from '#/platform/keyboard/useKeyboardPutAway';
import { LEAVE } from '#/theme/motion';
import { Color } from '#/theme/Color';

const ABOVE_KEYBOARD = 16;

interface Props {
  message: string;
  onChangeText(text: string): void;
  onSubmit(): void;
  onPressQuickMessage(message: string): void;
  isBlast: boolean;
  /** How many people a Blast reaches. */
  recipients?: number;
  isLoading: boolean;
  onKeyboardClosed(): void;
}

/** Where the message is written, above the keyboard. */
export function QuickChatMessageFooter({
  message,
  onChangeText,
  onSubmit,
  onPressQuickMessage,
  isBlast,
  recipients,
  isLoading,
  onKeyboardClosed,
}: Props) {
  const { t } = useLocalization();
  const { bottom: inset } = useVerticalInsets();
  const height = useKeyboardHeight();
  const place = useAnimatedStyle(() => {
    const covered = height.get();
    return { marginBottom: covered + (inset <= covered ? ABOVE_KEYBOARD : inset) };
  });
  const input = useRef<ObluneTextInputHandle>(null);
  useEffect(() => input.current?.focus(), [isBlast]);
  useKeyboardPutAway(onKeyboardClosed);
  const placeholder = t('quickChatMessage.inputPlaceholder');

  return (
    <Animated.View exiting={LEAVE} style={[styles.footer, place]}>
      {isBlast && !!recipients && (
        <OBText align="center">{t('quickChatMessage.blastSubtitle', { count: recipients })}</OBText>
      )}
      <QuickMessageRow messages={DEFAULT_QUICK_MESSAGES} disabled={isLoading} onPress={onPressQuickMessage} />
      <View style={styles.row}>
        <ObluneBlurView style={styles.box}>
          <ObluneTextInput
            isComposing
            ref={input}
            value={message}
            onChangeText={onChangeText}
            placeholder={placeholder}
            aria-label={placeholder}
            returnKeyType="send"
            submitBehavior="submit"
            onSubmitEditing={onSubmit}
            style={styles.input}
          />
        </ObluneBlurView>
        <MessageSubmitButton
          // A greeting is sent without a text in the field.
          isSubmitButtonVisible={isLoading || message.trim() !== ''}
          isLoading={isLoading}
          onPress={onSubmit}
          size={40}
          backgroundColor={isBlast ? Color.PURPLE : Color.WHITE_95_SOLID}
          iconColor={isBlast ? Color.WHITE : Color.BLACK_90_SOLID}
        />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 8, paddingTop: 12 },
  row: { flexDirection: 'row', paddingHorizontal: 16 },
  box: { flex: 1, height: 40, borderWidth: 1, borderColor: Color.WHITE_20, borderRadius: 20 },
  input: { flex: 1, paddingHorizontal: 16 },
});
