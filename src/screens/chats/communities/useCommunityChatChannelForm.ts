import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';

import { UserSignedAssetType } from '#/api/oblune/graphql/generated';
import { useUserImageUpload } from '#/hooks/media-upload/useUserImageUpload';
import {
  CommunityChatChannelFormAtom,
  CommunityChatChannelFormValidAtom,
  ResetCommunityChatChannelFormAtom,
} from '#/states/Chat/communityChannelFormAtoms';
import { removeRelatedArtist } from '#/transformers/chat-channel/communityChannelForm';

/** The app's only such form, kept while its screen is open: the next one starts empty. */
export function useCommunityChatChannelForm({ primaryArtistId }: { primaryArtistId?: number }) {
  const [form, setForm] = useAtom(CommunityChatChannelFormAtom);
  const resetForm = useSetAtom(ResetCommunityChatChannelFormAtom);
  useEffect(() => resetForm, [resetForm]);

  const { imageProfile, uploadLibrarySelectedImage } = useUserImageUpload({
    userAssetType: UserSignedAssetType.Cover,
    width: 600,
    height: 600,
    onSuccess: (image) => setForm((latest) => ({ ...latest, image })),
  });
  return {
    form,
    setForm,
    // A picture that is still uploading would be left out.
    isFormValid: useAtomValue(CommunityChatChannelFormValidAtom) && !imageProfile.isLoading,
    displayedImage: imageProfile.image ?? form.image,
    isUploading: imageProfile.isLoading,
    uploadLibrarySelectedImage,
    handleRemoveArtist: (artistId: number) => setForm(removeRelatedArtist(artistId, primaryArtistId)),
  };
}
