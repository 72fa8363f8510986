import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View, type TextStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useFootPadding } from '#/components/auth-form/formLayout';
import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { BackButton } from '#/components/header/BackButton';
import { ObluneTextInput } from '#/components/inputs/ObluneTextInput';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { UserFeedbackParamList } from '#/navigation/routes';
import { useFrame } from '#/platform/frame';
import { keyboard, useKeyboardHeight } from '#/platform/keyboard';
import { Color } from '#/theme/Color';
import { getFieldFont } from '#/theme/FontStyles';
import { useFeedbackAnalytics } from './useFeedbackAnalytics';
import { useSubmitFeedback } from './useSubmitFeedback';

type Props = NativeStackScreenProps<UserFeedbackParamList, 'SubmitFeedback'>;

export function SubmitFeedbackScreen({ route }: Props) {
  const { t } = useLocalization();
  const { top } = useVerticalInsets();
  const { height } = useFrame();
  const keyboardHeight = useKeyboardHeight();
  // The field gives way to the keyboard, so that the button never covers what is typed.
  const restingPlace = useFootPadding();
  const room = useAnimatedStyle(() => ({ paddingBottom: Math.max(restingPlace, keyboardHeight.get() + 12) }));
  const { textInputValue, onChangeText, onSubmit } = useSubmitFeedback();
  const { trackFeedbackSendFeedbackClosedEvent } = useFeedbackAnalytics();
  useFocusEffect(
    useCallback(
      () => () => void trackFeedbackSendFeedbackClosedEvent(),
      [trackFeedbackSendFeedbackClosedEvent],
    ),
  );

  return (
    <Animated.View
      style={[styles.screen, { paddingTop: top }, room]}
      onTouchEnd={({ target, currentTarget }) => {
        if (target === currentTarget) keyboard.dismiss();
      }}
    >
      <BackButton noPadding icon="x" style={styles.close} />
      <ScrollView style={styles.texts} contentContainerStyle={styles.lines}>
        <OBText role="heading" variant="24BoldTitle">
          {t('userFeedback.sendFeedback')}
        </OBText>
        <Hint>{t('userFeedback.feedbackSubtitle')}</Hint>
        {route.params?.source === 'shake' && <Hint>{t('userFeedback.feedbackShakeHint')}</Hint>}
      </ScrollView>
      <View style={[styles.field, { maxHeight: height / 2 }]}>
        <View style={styles.usualHeight} />
        <ObluneTextInput
          multiline
          autoCapitalize="none"
          aria-label={t('userFeedback.feedbackPlaceholder')}
          placeholder={t('userFeedback.feedbackPlaceholder')}
          placeholderTextColor={Color.WHITE_50}
          selectionColor={Color.WHITE_50}
          style={styles.input}
          value={textInputValue}
          onChangeText={onChangeText}
        />
      </View>
      <ObluneActionButton label={t('common.submit')} style={styles.submit} onPress={onSubmit} />
    </Animated.View>
  );
}

/** Its lines are balanced, so that no word stands alone on the last one. */
const Hint = ({ children }: { children: string }) => (
  <OBText
    variant="14BoldParagraph"
    color={Color.WHITE_50}
    textBreakStrategy="balanced"
    style={{ textWrap: 'balance' } as TextStyle}
  >
    {children}
  </OBText>
);

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 8, paddingHorizontal: 16, backgroundColor: Color.BLACK_90_SOLID },
  close: { alignSelf: 'flex-start', marginTop: 20 },
  texts: { flexGrow: 0 },
  lines: { gap: 8, paddingTop: 12, paddingBottom: 32 },
  field: {
    flexDirection: 'row',
    // Above the keyboard of a small phone there is only room for a line or two. The texts give way last.
    flexShrink: 100,
    minHeight: 56,
    borderWidth: 1,
    borderColor: Color.WHITE_20,
    borderRadius: 12,
    borderCurve: 'continuous',
  },
  usualHeight: { height: 198 },
  input: { ...getFieldFont('14BoldParagraph'), flex: 1, padding: 16, textAlignVertical: 'bottom' },
  submit: { alignSelf: 'center', marginTop: 'auto' },
});
