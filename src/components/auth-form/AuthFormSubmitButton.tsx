import Animated from 'react-native-reanimated';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { APPEAR, LEAVE } from '#/theme/motion';
import { ANIMATED_BUTTON_HEIGHT, ANIMATED_BUTTON_WIDTH } from './formLayout';

interface Props {
  /** Takes the button away, rather than showing one that does nothing. */
  disabled: boolean;
  isLoading: boolean;
  submit(): unknown;
}

export function AuthFormSubmitButton({ disabled, isLoading, submit }: Props) {
  if (disabled) return null;
  return (
    <Animated.View entering={APPEAR} exiting={LEAVE}>
      <ObluneMonoButton
        label="Continue"
        isLoading={isLoading}
        onPress={submit}
        style={{ height: ANIMATED_BUTTON_HEIGHT, width: ANIMATED_BUTTON_WIDTH }}
      />
    </Animated.View>
  );
}
