import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { assertSession, currentSession } from '#/core/session/currentSession';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUpdateActiveProfile, type ProfileChanges } from '#/hooks/profiles/useUpdateActiveProfile';
import { useBusy } from '#/hooks/state/useBusy';
import { reportFailure } from '#/services/toast/reportFailure';
import { showErrorToast } from '#/services/toast/systemToasts';
import type { PrivateProfile } from '#/transformers/profile/types';
import { failureText } from '#/utils/failureText';
import { useTextInputAccountHandleCheck } from './useTextInputAccountHandleCheck';

/** Collects the changes in the form, and saves them in one go. Typing re-renders nothing. */
export function useEditProfileForm(profile: PrivateProfile) {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { updateActiveProfile } = useUpdateActiveProfile();
  const handleCheck = useTextInputAccountHandleCheck({ initialHandle: profile.handle });
  const changes = useRef<ProfileChanges>({});
  const coverUpload = useRef<Promise<boolean>>(undefined);
  const { isBusy: isSaving, run } = useBusy();

  const record = (change: ProfileChanges) => {
    changes.current = { ...changes.current, ...change };
  };

  /** What is saved includes a picture that is still on its way. */
  const waitForCover = (upload: Promise<boolean>) => {
    coverUpload.current = upload;
    void upload.then(() => (coverUpload.current = undefined));
  };

  /** Resolves to whether the form can close. */
  async function sendChanges() {
    const session = currentSession();
    if ((await coverUpload.current) === false) return false;
    const { handle, refusal } = await handleCheck.settle();
    if (refusal) {
      showErrorToast(t(`onboarding.username.status.${refusal}`));
      return false;
    }
    const { name, ...others } = changes.current;
    // Nobody is without a name: a field left empty keeps the old one.
    const update = { ...others, ...(name?.trim() && { name: name.trim() }), ...(handle && { handle }) };
    assertSession(session);
    if (Object.keys(update).length > 0) await updateActiveProfile(update);
    return true;
  }

  const save = () =>
    run(async () => {
      const isDone = await sendChanges().catch((error: unknown) => {
        reportFailure('[Profile] The form could not be saved', { error }, failureText(error));
        return false;
      });
      if (isDone && navigation.isFocused()) navigation.goBack();
    });

  return { record, waitForCover, save, isSaving, handleCheck };
}
