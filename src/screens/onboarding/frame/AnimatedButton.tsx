import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { ANIMATED_BUTTON_HEIGHT, ANIMATED_BUTTON_WIDTH } from '#/components/auth-form/formLayout';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useAnimatedShake } from '#/hooks/animation/useAnimatedShake';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { transition } from '#/platform/transitions';
import { Color } from '#/theme/Color';

interface Props {
  /** An inactive one only shakes. */
  isActive?: boolean;
  missing?: string;
  /** False means no. */
  onPress?(): Promise<unknown> | unknown;
  isLoading?: boolean;
  label?: string;
}

/** The button to continue. Handles one press at a time. */
export function AnimatedButton({ missing, isActive = !missing, onPress, isLoading, label }: Props) {
  const { t } = useLocalization();
  const { shake, rShakeStyle } = useAnimatedShake();
  const { isBusy, run } = useBusy();

  const press = async () => {
    if (!isActive) return;
    const answer = await run(async () => onPress?.());
    if (answer === false) shake();
  };

  return (
    <Animated.View style={rShakeStyle}>
      <ObluneMonoButton
        haptic="selection"
        label={label ?? t('onboarding.global.continue')}
        isLoading={isLoading || isBusy}
        missing={missing}
        onPressIn={isActive ? undefined : shake}
        onPress={() => void press()}
        aria-disabled={!isActive}
        style={[styles.button, !isActive && styles.inactive]}
        labelStyle={styles.label}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: {
    ...transition(['opacity', 'backgroundColor'], 150),
    minWidth: ANIMATED_BUTTON_WIDTH,
    height: ANIMATED_BUTTON_HEIGHT,
    backgroundColor: Color.WHITE_95_SOLID,
  },
  inactive: { backgroundColor: Color.BLACK_20_SOLID },
  label: { color: Color.BLACK_90_SOLID },
});
