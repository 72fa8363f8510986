import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';

import { UserSignedAssetType } from '#/api/oblune/graphql/generated';
import { useDraft } from '#/hooks/inputs/useDraft';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUserImageUpload } from '#/hooks/media-upload/useUserImageUpload';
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
  /** What the backend holds: nothing is half written as long as the form says the same. */
  saved?: CommunityChatChannelFormValues;
}

/** The app's only such form, kept while its screen is open: the next one starts empty. */
export function useCommunityChatChannelForm({ primaryArtistId, draft, saved }: Options) {
  const { t } = useLocalization();
  const [form, setForm] = useAtom(CommunityChatChannelFormAtom);
  const [errorMessage, setErrorMessage] = useState<string>();
  const resetForm = useSetAtom(ResetCommunityChatChannelFormAtom);
  useEffect(() => resetForm, [resetForm]);
  const [kept, keepForm, sendDraft] = useDraft(draft);
  const [unfinished] = useState(kept);
  useEffect(() => {
    if (unfinished) setForm(JSON.parse(unfinished));
  }, [unfinished, setForm]);
  const text = JSON.stringify(form);
  const isChanged = form !== DEFAULT_COMMUNITY_CHAT_CHANNEL_FORM && text !== JSON.stringify(saved);
  useEffect(() => {
    if (isChanged) keepForm(text);
  }, [isChanged, text, keepForm]);

  const { imageProfile, uploadLibrarySelectedImage } = useUserImageUpload({
    userAssetType: UserSignedAssetType.Cover,
    width: 600,
    height: 600,
    onSuccess: (image) => setForm((latest) => ({ ...latest, image })),
  });
  const isFormValid = useAtomValue(CommunityChatChannelFormValidAtom);
  const findMissing = () => {
    // It would be left out.
    if (imageProfile.isLoading) return t('createCommunityChatChannel.missing.upload');
    return isFormValid ? undefined : t('createCommunityChatChannel.missing.details');
  };
  return {
    form,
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
      const message = getCommunityChannelErrorMessage(error, t);
      setErrorMessage(message);
      return message;
    },
    handleTryAgain: () => setErrorMessage(undefined),
  };
}
