import { isAxiosError } from 'axios';
import { useRef } from 'react';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useChange } from '#/hooks/query/useChange';
import { useSignIn } from '#/hooks/sign-in/useSignIn';

interface ResetLink {
  oneTimeToken: string;
  email: string;
}

export function useResetPasswordScreen({ oneTimeToken, email }: ResetLink) {
  const { t } = useLocalization();
  const { emailSignIn } = useSignIn();
  /** The password that the backend may have set already: a link works once, and its answer can get lost. */
  const sentPassword = useRef<string>(undefined);
  const [requestReset, isPending] = useChange((newPassword: string) => ({
    of: 'password',
    input: { oneTimeToken, newPassword },
    onlyByPress: true,
    send: () => ObluneClient.resetPassword({ oneTimeToken, email, newPassword }),
    failure: null,
  }));

  const resetPassword = async (newPassword: string) => {
    LoggerService.debug('Reset password with email', { email });
    const wasSent = sentPassword.current === newPassword;
    sentPassword.current = newPassword;
    const isReset = await requestReset(newPassword);
    if (!isReset && !wasSent) {
      sentPassword.current = undefined;
      throw new Error(t('common.errors.notValidLink'));
    }
    try {
      await emailSignIn(email, newPassword);
    } catch (error) {
      const isWrongPassword = isAxiosError(error) && error.response?.status === 401;
      throw !isReset && isWrongPassword ? new Error(t('common.errors.notValidLink')) : error;
    }
  };

  return { isPending, resetPassword };
}
