import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { isObluneHttpError, ObluneClientErrorType } from '#/api/oblune/oblune-client/errors';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { showErrorToast } from '#/services/toast/systemToasts';
import { UserSignUpFormAtom } from '#/states/Authentication/userSignUpFormAtom';
import { Color } from '#/theme/Color';
import { CountdownText, type CountdownHandle } from './CountdownText';
import { requestEmailCode } from './emailCodes';

const SECONDS_BETWEEN_CODES = 30;

export function ResendCode() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const countdown = useRef<CountdownHandle>(null);
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => countdown.current?.startCountdown(), []);

  const resend = async () => {
    countdown.current?.startCountdown();
    setIsAllowed(false);
    try {
      await requestEmailCode(AppAtomStore.get(UserSignUpFormAtom).email);
    } catch (error) {
      if (isObluneHttpError(error) && error.type === ObluneClientErrorType.User_AlreadyExists) {
        LoggerService.debug('Handle Error when user already registered');
      } else if (navigation.isFocused()) {
        showErrorToast(t('common.errors.tryAgain'));
      }
    }
  };

  return (
    <PressableOpacity disabled={!isAllowed} style={styles.button} onPress={() => void resend()}>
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
  button: { paddingVertical: 12, paddingHorizontal: 24 },
});
