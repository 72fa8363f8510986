import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';

import { UserSignedAssetType } from '#/api/oblune/graphql/generated';
import { isUntold } from '#/core/session/currentSession';
import { useDraft } from '#/hooks/inputs/useDraft';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUserImageUpload } from '#/hooks/media-upload/useUserImageUpload';
import { useIsShown } from '#/hooks/state/useIsShown';
import {
  CommunityChatChannelFormAtom,
  CommunityChatChannelFormValidAtom,
  ResetCommunityChatChannelFormAtom,
} from '#/states/Chat/communityChannelFormAtoms';
import { getCommunityChannelErrorMessage } from '#/transformers/chat-channel/communityChannelErrors';
import {
  DEFAULT_COMMUNITY_CHAT_CHANNEL_FORM,
  removeRelatedArtist,
  type CommunityChatChannelFormValues,
} from '#/transformers/chat-channel/communityChannelForm';

interface Options {
  primaryArtistId?: number;
  /** Under which the form is kept. */
  draft: string;
  /** With what the form begins, once that is known. */
  saved: CommunityChatChannelFormValues | undefined;
}

/** The app's only such form, kept while its screen is open: the next one starts empty. */
export function useCommunityChatChannelForm({ primaryArtistId, draft, saved }: Options) {
  const { t } = useLocalization();
  const [form, setForm] = useAtom(CommunityChatChannelFormAtom);
  const [errorMessage, setErrorMessage] = useState<string>();
  const resetForm = useSetAtom(ResetCommunityChatChannelFormAtom);
  useEffect(() => resetForm, [resetForm]);
  const isShown = useIsShown();
  const [kept, keepForm, sendDraft, isSending] = useDraft(draft);
  const [unfinished] = useState(kept);
  const [before, setBefore] = useState<CommunityChatChannelFormValues>();
  // Filled once and with the latest, or a save would bring back what others have changed.
  if (saved && !before) setBefore(saved);
  useEffect(() => {
    if (before) setForm({ ...before, ...JSON.parse(unfinished || '{}') });
  }, [before, unfinished, setForm]);
  const changed = Object.entries(form).filter(
    ([name, value]) =>
      JSON.stringify(value) !== JSON.stringify(before?.[name as keyof CommunityChatChannelFormValues]),
  );
  const isFilled = form !== DEFAULT_COMMUNITY_CHAT_CHANNEL_FORM;
  const text = changed.length > 0 ? JSON.stringify(Object.fromEntries(changed)) : '';
  useEffect(() => {
    if (before && isFilled) keepForm(text);
  }, [before, isFilled, text, keepForm]);

  const { imageProfile, uploadLibrarySelectedImage } = useUserImageUpload({
    userAssetType: UserSignedAssetType.Cover,
    width: 600,
    height: 600,
    onSuccess(image) {
      // The form may be another room's by then.
      if (isShown()) setForm((latest) => ({ ...latest, image }));
    },
  });
  const isFormValid = useAtomValue(CommunityChatChannelFormValidAtom);
  const findMissing = () => {
    // It would be left out.
    if (imageProfile.isLoading) return t('createCommunityChatChannel.missing.upload');
    return isFormValid ? undefined : t('createCommunityChatChannel.missing.details');
  };
  return {
    form,
    isFilled,
    isSending,
    setForm,
    send: <Result>(sendForm: () => Result) => sendDraft(text, sendForm),
    missing: findMissing(),
    displayedImage: imageProfile.image ?? form.image,
    isUploading: imageProfile.isLoading,
    uploadLibrarySelectedImage,
    handleRemoveArtist: (artistId: number) => setForm(removeRelatedArtist(artistId, primaryArtistId)),
    errorMessage,
    /** Puts the reason for a refusal in the form's place, and returns it. */
    explain(error: unknown) {
      if (isUntold(error)) return '';
      const message = getCommunityChannelErrorMessage(error, t);
      setErrorMessage(message);
      return message;
    },
    handleTryAgain: () => setErrorMessage(undefined),
  };
}
