import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { AuthFormContainer } from '#/components/auth-form/AuthFormContainer';
import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { ObluneTextInput, type ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { useAnimatedShake } from '#/hooks/animation/useAnimatedShake';
import { useKeyboardStyle } from '#/hooks/inputs/useKeyboardStyle';
import { useTextInputAutoFocusOnTransitionEnd } from '#/hooks/inputs/useTextInputAutoFocusOnTransitionEnd';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { AppearingLate } from '#/platform/transitions/AppearingLate';
import { ResendCode } from './ResendCode';
import { CODE_LENGTH, useEmailVerification } from './useEmailVerification';
import { VerificationCode } from './VerificationCode';

/** Creating an account usually takes less. */
const SILENT_MS = 800;

export function SignUpEmailVerificationCodeScreen() {
  const { t } = useLocalization();
  const { inputRef } = useTextInputAutoFocusOnTransitionEnd<ObluneTextInputHandle>();
  const { shake, rShakeStyle } = useAnimatedShake();
  const { rKeyboardStyle } = useKeyboardStyle();
  const { code, status, error, typeCode, isSigningUp, finishSignUp, canRetry } = useEmailVerification(shake);

  return (
    <AuthFormContainer
      title={{
        icon: <LottieIcon source={require('#/assets/motion/verification.json')} />,
        title: t('auth.verifyEmail.title'),
        description: t('auth.verifyEmail.description'),
      }}
      submit={canRetry ? finishSignUp : undefined}
      isLoading={isSigningUp}
      submitError={error}
    >
      <Animated.View style={rShakeStyle}>
        <Pressable accessible={false} tabIndex={-1} onPress={() => inputRef.current?.focus()}>
          <Animated.View aria-hidden>
            <VerificationCode code={code} maxLength={CODE_LENGTH} status={status} />
          </Animated.View>
        </Pressable>
        <ObluneTextInput
          ref={inputRef}
          aria-label={t('auth.verifyEmail.description')}
          value={code.join('')}
          onChangeText={typeCode}
          editable={!isSigningUp}
          keyboardType="number-pad"
          autoComplete="off"
          maxLength={CODE_LENGTH}
          caretHidden
          contextMenuHidden
          style={styles.input}
        />
        {isSigningUp && !canRetry && (
          <View style={styles.wait}>
            <AppearingLate after={SILENT_MS}>
              <ObluneActivityIndicator />
            </AppearingLate>
          </View>
        )}
      </Animated.View>
      <Animated.View style={rKeyboardStyle}>
        <ResendCode />
      </Animated.View>
    </AuthFormContainer>
  );
}

const styles = StyleSheet.create({
  wait: { marginTop: 24 },
  input: { position: 'absolute', width: 1, height: 1, opacity: 0 },
});
