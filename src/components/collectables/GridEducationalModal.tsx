import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { VectorAnimation } from '#/components/media/VectorAnimation';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useOnScreenBlur } from '#/hooks/sheets/useOnScreenBlur';
import { getTranslation } from '#/localization/translator';
import { Color, FORM_SHEET_BACKGROUND_COLOR, TRANSPARENT_MODAL_OVERLAY_COLOR } from '#/theme/Color';

interface Props {
  visible: boolean;
  /** The last step has been read. */
  onFinish(): void;
  /** The person went back. */
  onClose(): void;
}

/** Explains how something gets onto the collection wall. */
export function GridEducationalModal({ visible, onFinish, onClose }: Props) {
  useOnScreenBlur(onClose);
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      aria-label={getTranslation('profile.grid.education.title')}
      visible={visible}
      onRequestClose={onClose}
    >
      {/* Unmounts with the modal, so that it always begins with the first step. */}
      {visible && <Steps onFinish={onFinish} />}
    </Modal>
  );
}

const STEPS = [
  { text: 'profile.grid.education.step1', animation: require('#/assets/motion/instructive_1.json') },
  { text: 'profile.grid.education.step2', animation: require('#/assets/motion/instructive_2.json') },
  { text: 'profile.grid.education.step3', animation: require('#/assets/motion/instructive_3.json') },
  { text: 'profile.grid.education.step4', animation: require('#/assets/motion/instructive_4.json') },
] as const;

function Steps({ onFinish }: Pick<Props, 'onFinish'>) {
  const { t } = useLocalization();
  const [step, setStep] = useState(0);
  const { text, animation } = STEPS[step]!;
  const isLast = step === STEPS.length - 1;

  return (
    <View style={styles.screen}>
      <View style={styles.card}>
        <OBText role="heading" variant="16BoldParagraph" align="center">
          {t('profile.grid.education.title')}
        </OBText>
        <View style={styles.picture}>
          <VectorAnimation key={step} source={animation} style={styles.animation} />
        </View>
        <View style={styles.foot}>
          <OBText variant="14BoldParagraph" align="center" aria-live="polite">
            {t(text)}
          </OBText>
          <ObluneMonoButton
            label={t('common.continue')}
            haptic="selection"
            onPress={() => (isLast ? onFinish() : setStep(step + 1))}
          />
        </View>
      </View>
      <OBText variant="14MonoParagraph" transform="uppercase" style={styles.step}>
        {t('profile.grid.education.step', { step: step + 1 })}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: TRANSPARENT_MODAL_OVERLAY_COLOR,
  },
  card: {
    aspectRatio: 1 / 1.3,
    alignItems: 'center',
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: FORM_SHEET_BACKGROUND_COLOR,
  },
  picture: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 12,
  },
  animation: { height: '100%', maxWidth: '100%', aspectRatio: 1 },
  foot: { alignItems: 'center', gap: 16 },
  // Absolute, so that it doesn't push the card off centre.
  step: {
    alignSelf: 'center',
    height: 17,
    marginTop: 30,
    marginBottom: -47,
    fontVariant: ['tabular-nums'],
    color: Color.WHITE_95_SOLID,
  },
});
