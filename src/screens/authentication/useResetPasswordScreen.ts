import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { LoggerService } from '#/core/logger/LoggerService';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useSignIn } from '#/hooks/sign-in/useSignIn';

interface ResetLink {
  oneTimeToken: string;
  email: string;
}

/** Sets the new password with the token of a reset link, and signs in with it. */
export function useResetPasswordScreen({ oneTimeToken, email }: ResetLink) {
  const { t } = useLocalization();
  const { isOfflineMode } = useOfflineMode();
  const { emailSignIn } = useSignIn();
  const acceptedPassword = useRef<string>(undefined);
  const { mutateAsync: requestReset, isPending } = useMutation({
    networkMode: 'always',
    mutationFn: (newPassword: string) => ObluneClient.resetPassword({ oneTimeToken, email, newPassword }),
  });

  const resetPassword = async (newPassword: string) => {
    // A link works once; when only the sign-in failed, there is nothing left to reset.
    if (acceptedPassword.current !== newPassword) {
      LoggerService.debug('Reset password with email', { email });
      const isReset = await requestReset(newPassword);
      if (!isReset)
        throw new Error(t(isOfflineMode ? 'common.errors.tryAgain' : 'common.errors.notValidLink'));
      acceptedPassword.current = newPassword;
    }
    await emailSignIn(email, newPassword);
  };

  return { isPending, resetPassword };
}
