import { useContext, useState } from 'react';

import { DeleteUserProfileDocument } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { useTimeout } from '#/hooks/animation/useTimeout';
import { useSignOut } from '#/hooks/auth/useSignOut';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { BlurToastContext, useBlurToast } from '#/hooks/toast/useBlurToast';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change, operation } from '#/services/changes/change';
import { refreshSession } from '#/services/session/session';

export const DeleteAccountStages = {
  INTRO: 'intro',
  CONFIRMATION: 'confirmation',
  SUCCESS: 'success',
} as const;

type Stage = (typeof DeleteAccountStages)[keyof typeof DeleteAccountStages];

/** A double tap on the first question must not answer the second one. */
const SECOND_THOUGHT_MS = 600;
const FAREWELL_MS = 5000;

function useDeleteUserProfile() {
  const profileId = useActiveProfileId();
  return {
    /** Resolves to whether it is gone at once or the team has to handle it; to nothing when there is none. */
    async deleteUserProfile() {
      if (profileId === undefined) return undefined;
      const request = operation(DeleteUserProfileDocument, { input: { profileId } });
      const { deleteUserProfile } = await change({
        of: 'own profile to delete',
        ...request,
        onlyByPress: true,
        failure: null,
      });
      return deleteUserProfile.success;
    },
  };
}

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
  const { isBusy: isSending, run } = useBusy();

  const askAgain = () => {
    setStage(DeleteAccountStages.CONFIRMATION);
    setIsWaiting(true);
    startTimeout(() => setIsWaiting(false), SECOND_THOUGHT_MS);
  };

  const send = async () => {
    try {
      const isDeleted = await deleteUserProfile();
      if (isDeleted) {
        await signOut({ reason: 'ACCOUNT_DELETED' });
        return sayGoodbye({ title: t('settings.account.delete.notifications.success') }, FAREWELL_MS);
      }
      if (isDeleted === false) return setStage(DeleteAccountStages.SUCCESS);
    } catch (error) {
      LoggerService.error('Error deleting the account', { error });
      // Only the answer may have been lost. If the account is gone, so is its session, whose end says so.
      await refreshSession().catch(() => {});
    }
    showToast({ title: t('common.errors.tryAgain') });
  };

  const confirm = () => (stage === DeleteAccountStages.INTRO ? askAgain() : void run(send));
  return { stage, isSending, isWaiting, confirm };
}
