import { useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';

import { assertSession, currentSession, passPerhapsMade } from '#/core/session/currentSession';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUnsentText } from '#/hooks/navigation/useUnsentText';
import { useUpdateActiveProfile } from '#/hooks/profiles/useUpdateActiveProfile';
import { useBusy } from '#/hooks/state/useBusy';
import { draftOf } from '#/services/changes/draftOf';
import { reportFailure } from '#/services/toast/reportFailure';
import { showErrorToast } from '#/services/toast/systemToasts';
import type { SocialMedia } from '#/transformers/account/transformUserAccount';
import type { PrivateProfile } from '#/transformers/profile/types';
import { failureText } from '#/utils/failureText';
import { checkHandleIsValid } from './useTextInputAccountHandleCheck';

type Fields = Pick<
  PrivateProfile,
  'name' | 'handle' | 'description' | 'cover' | 'gender' | 'showFriendsCount' | 'showLocation'
> &
  SocialMedia;

/** Until the form is closed, or saved if it was left before that. */
export const OWN_PROFILE_DRAFT = 'own profile';
const draft = draftOf(OWN_PROFILE_DRAFT);
const readDraft = (): Partial<Fields> => JSON.parse(draft.read() || '{}');

/** Collects the changes in the form, and saves them in one go. Only the first change re-renders the form. */
export function useEditProfileForm() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { updateActiveProfile } = useUpdateActiveProfile();
  const [unsaved] = useState(readDraft);
  const changes = useRef(unsaved);
  const coverUpload = useRef<Promise<boolean>>(undefined);
  const { isBusy: isSaving, run } = useBusy();
  /** It was being saved when the form was opened. */
  const isTaken = useAtomValue(draft.IsSendingAtom);

  useEffect(() => draft.open(), []);

  /** The first change is enough to ask about. */
  const [unsent, setUnsent] = useState(draft.read);
  // What is being saved isn't lost with the form.
  useUnsentText(isTaken || isSaving ? '' : unsent);

  const record = (change: Partial<Fields>) => {
    changes.current = { ...changes.current, ...change };
    const text = JSON.stringify(changes.current);
    draft.write(text);
    setUnsent((earlier) => earlier || text);
  };

  /** What is saved includes a picture that is still on its way. */
  const waitForCover = (upload: Promise<boolean>) => {
    coverUpload.current = upload;
    void upload.then(() => {
      // Another cover may have been chosen since.
      if (coverUpload.current === upload) coverUpload.current = undefined;
    });
  };

  /** Resolves to whether the form can close. */
  async function sendChanges(): Promise<boolean> {
    const session = currentSession();
    if ((await coverUpload.current) === false) return false;
    const sent = changes.current;
    const refusal = sent.handle !== undefined && (await checkHandleIsValid(sent.handle));
    if (refusal) {
      showErrorToast(t(`onboarding.username.status.${refusal}`));
      return false;
    }
    const { name, ...others } = sent;
    // Nobody is without a name: a field left empty keeps the old one.
    const update = { ...others, ...(name?.trim() && { name: name.trim() }) };
    assertSession(session);
    if (Object.keys(update).length > 0) await updateActiveProfile(update);
    // Somebody may have gone on typing.
    return sent === changes.current || sendChanges();
  }

  const save = () =>
    run(async () => {
      try {
        const sending = draft.send(JSON.stringify(changes.current), sendChanges, 'stays');
        const isSaved = await sending.catch(passPerhapsMade);
        if (isSaved === false) return;
        if (isSaved) {
          draft.write('');
          setUnsent('');
        }
        if (navigation.isFocused()) navigation.goBack();
      } catch (error) {
        const text = navigation.isFocused() ? failureText(error) : t('editProfile.notSaved');
        reportFailure('[Profile] The form could not be saved', { error }, text);
      }
    });

  return { unsaved, record, waitForCover, save, isTaken, isSaving: isSaving || isTaken };
}
