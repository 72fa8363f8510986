import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { CircularProgress } from '#/components/effects/CircularProgress';
import { EDGE_FADE_HEIGHT, EdgeFade } from '#/components/effects/EdgeFade';
import { OBText } from '#/components/text/OBText';
import { LoggerService } from '#/core/logger/LoggerService';
import { runEvenly } from '#/hooks/animation/runEvenly';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFrame } from '#/platform/frame';
import { HasAcknowledgedMessagingRulesAtom } from '#/states/Chat/chatAtoms';
import { Color, TRANSPARENT_MODAL_OVERLAY_COLOR } from '#/theme/Color';

const RULES = ['beRespectful', 'keepItClean', 'chatroomRules', 'zeroTolerance'] as const;
const READING_MS = 4000;

/** Covers the conversations until somebody on this device has agreed to the rules. */
export function MessagingRulesModal() {
  const { t } = useLocalization();
  const { height } = useFrame();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [acknowledgedAt, setAcknowledgedAt] = useAtom(HasAcknowledgedMessagingRulesAtom);
  if (acknowledgedAt !== null || !isFocused) return null;

  const accept = () => {
    const now = new Date();
    LoggerService.info('User has acknowledged the messaging rules', { now });
    setAcknowledgedAt(now);
  };
  return (
    <Modal
      transparent
      visible
      statusBarTranslucent
      animationType="fade"
      aria-label={t('chats.messagingRules.title')}
      onRequestClose={navigation.goBack}
    >
      {/* Android lays a modal out without the system's bars at first, and corrects it when the script has time. */}
      <View style={[styles.overlay, { minHeight: height }]}>
        <View
          // Or the rules' scroller would take the focus, with a ring through the texts.
          tabIndex={-1}
          style={[styles.card, { maxHeight: height * 0.8 }]}
        >
          <OBText variant="24BoldTitle">💬⚠️</OBText>
          <OBText role="heading" variant="24BoldTitle" align="center">
            {t('chats.messagingRules.title')}
          </OBText>
          <OBText variant="12RegularParagraph" color={Color.WHITE_70} align="center">
            {t('chats.messagingRules.subtitle')}
          </OBText>
          <View style={styles.line} />
          <View style={styles.rules}>
            <ScrollView contentContainerStyle={styles.texts}>
              {RULES.map((rule, place) => (
                <View key={rule} style={styles.rule}>
                  <OBText variant="14BoldParagraph">
                    {`${place + 1}. ${t(`chats.messagingRules.rules.${rule}.title`)}`}
                  </OBText>
                  <OBText color={Color.WHITE_70}>
                    {t(`chats.messagingRules.rules.${rule}.description`)}
                  </OBText>
                </View>
              ))}
            </ScrollView>
            <EdgeFade edge="bottom" on="sheet" />
          </View>
          <View style={styles.line} />
          <DelayedContinueButton onPress={accept} />
          <OBText variant="12RegularParagraph" color={Color.WHITE_80} align="center">
            {t('chats.messagingRules.footer')}
          </OBText>
        </View>
      </View>
    </Modal>
  );
}

/** Gives people time to read first. */
function DelayedContinueButton({ onPress }: { onPress(): void }) {
  const { t } = useLocalization();
  const progress = useSharedValue(0);
  const [isReady, setIsReady] = useState(false);
  useEffect(() => runEvenly(progress, 100, READING_MS, () => setIsReady(true)), [progress]);
  return (
    <ObluneMonoButton size="large" disabled={!isReady} onPress={onPress} style={styles.button}>
      {!isReady && (
        <CircularProgress
          percentage={progress}
          radius={7}
          strokeWidth={2}
          circleColor={Color.WHITE_20}
          progressColor={Color.BLACK}
        />
      )}
      <OBText variant="12MonoButton" color={Color.BLACK} transform="uppercase">
        {t('chats.messagingRules.continueButton')}
      </OBText>
    </ObluneMonoButton>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: 'center', backgroundColor: TRANSPARENT_MODAL_OVERLAY_COLOR },
  card: {
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    padding: 20,
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_86_SOLID,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  line: { alignSelf: 'stretch', height: 1, backgroundColor: Color.WHITE_10 },
  rules: { alignSelf: 'stretch', flexShrink: 1, marginBottom: -12 },
  texts: { gap: 16, paddingBottom: EDGE_FADE_HEIGHT },
  rule: { gap: 4 },
  button: { alignSelf: 'stretch' },
});
