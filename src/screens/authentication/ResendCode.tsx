import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Apps, useRequestEmailVerificationMutation } from '#/api/oblune/graphql/generatedPublic';
import { isObluneHttpError, ObluneClientErrorType } from '#/api/oblune/oblune-client/errors';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { showErrorToast } from '#/services/toast/systemToasts';
import { UserSignUpFormAtom } from '#/states/Authentication/userSignUpFormAtom';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import { CountdownText, type CountdownHandle } from './CountdownText';

const SECONDS_BETWEEN_CODES = 30;

/** Sends another code, though not at once. */
export function ResendCode() {
  const { t } = useLocalization();
  const countdown = useRef<CountdownHandle>(null);
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => countdown.current?.startCountdown(), []);

  const { mutate: requestCode } = useRequestEmailVerificationMutation({
    onError(error) {
      if (isObluneHttpError(error) && error.type === ObluneClientErrorType.User_AlreadyExists) {
        LoggerService.debug('Handle Error when user already registered');
      } else {
        showErrorToast(t('common.errors.tryAgain'));
      }
    },
  });

  const resend = () => {
    countdown.current?.startCountdown();
    setIsAllowed(false);
    requestCode({ input: { email: AppAtomStore.get(UserSignUpFormAtom).email, context: Apps.Mobile } });
  };

  return (
    <PressableOpacity disabled={!isAllowed} style={styles.button} onPress={resend}>
      <CountdownText
        ref={countdown}
        initialSeconds={SECONDS_BETWEEN_CODES}
        countDownText={t('auth.verifyEmail.resendCodeCountdown')}
        completedText={t('auth.verifyEmail.resendCodeCountdownEnd')}
        onCountdownEnd={() => setIsAllowed(true)}
        variant="14BoldParagraph"
        color={Color.BLUE_LIGHT}
      />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { paddingVertical: SPACING_VERTICAL[12], paddingHorizontal: SPACING_HORIZONTAL[24] },
});
