import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';

import { UserSignedAssetType } from '#/api/oblune/graphql/generated';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUserImageUpload } from '#/hooks/media-upload/useUserImageUpload';
import {
  CommunityChatChannelFormAtom,
  CommunityChatChannelFormValidAtom,
  ResetCommunityChatChannelFormAtom,
} from '#/states/Chat/communityChannelFormAtoms';
import { getCommunityChannelErrorMessage } from '#/transformers/chat-channel/communityChannelErrors';
import { removeRelatedArtist } from '#/transformers/chat-channel/communityChannelForm';

/** The app's only such form, kept while its screen is open: the next one starts empty. */
export function useCommunityChatChannelForm({ primaryArtistId }: { primaryArtistId?: number }) {
  const { t } = useLocalization();
  const [form, setForm] = useAtom(CommunityChatChannelFormAtom);
  const [errorMessage, setErrorMessage] = useState<string>();
  const resetForm = useSetAtom(ResetCommunityChatChannelFormAtom);
  useEffect(() => resetForm, [resetForm]);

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
