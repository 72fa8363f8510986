import { useContext, useState } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { useTimeout } from '#/hooks/animation/useTimeout';
import { useSignOut } from '#/hooks/auth/useSignOut';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { BlurToastContext, useBlurToast } from '#/hooks/toast/useBlurToast';
import { useDeleteUserProfile } from './useDeleteUserProfile';

export const DeleteAccountStages = {
  INTRO: 'intro',
  CONFIRMATION: 'confirmation',
  SUCCESS: 'success',
} as const;

type Stage = (typeof DeleteAccountStages)[keyof typeof DeleteAccountStages];

/** A double tap on the first question must not answer the second one. */
const SECOND_THOUGHT_MS = 600;
const FAREWELL_MS = 5000;

export function useAccountDeletion() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  // The others are silent after a sign-out, and this is how the deletion ends.
  const { showToast: sayGoodbye } = useContext(BlurToastContext);
  const { deleteUserProfile } = useDeleteUserProfile();
  const { signOut } = useSignOut();
  const startTimeout = useTimeout();
  const [stage, setStage] = useState<Stage>(DeleteAccountStages.INTRO);
  const [isWaiting, setIsWaiting] = useState(false);
  const [isSending, setIsSending] = useState(false);

  const askAgain = () => {
    setStage(DeleteAccountStages.CONFIRMATION);
    setIsWaiting(true);
    startTimeout(() => setIsWaiting(false), SECOND_THOUGHT_MS);
  };

  const sayFailed = () => showToast({ title: t('common.errors.tryAgain') });

  const finish = async (isDeleted: boolean | undefined) => {
    if (isDeleted === undefined) sayFailed();
    else if (!isDeleted) setStage(DeleteAccountStages.SUCCESS);
    else {
      await signOut();
      sayGoodbye({ title: t('settings.account.delete.notifications.success') }, FAREWELL_MS);
    }
  };

  const send = async () => {
    setIsSending(true);
    try {
      await finish(await deleteUserProfile());
    } catch (error) {
      LoggerService.error('Error deleting the account', { error });
      sayFailed();
    }
    setIsSending(false);
  };

  const confirm = () => (stage === DeleteAccountStages.INTRO ? askAgain() : void send());
  return { stage, isSending, isWaiting, confirm };
}
