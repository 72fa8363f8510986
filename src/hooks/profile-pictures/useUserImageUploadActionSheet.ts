import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUserImageUpload } from '#/hooks/media-upload/useUserImageUpload';
import { useThemedActionSheet } from '#/hooks/sheets/useThemedActionSheet';

type Options = Pick<
  Parameters<typeof useUserImageUpload>[0],
  'userAssetType' | 'onSuccess' | 'onBeforeUpload' | 'onFailure'
>;

/** Asks where the picture comes from, then picks and uploads it. */
export function useUserImageUploadActionSheet(options: Options) {
  const { t } = useLocalization();
  const { showActionSheetWithOptions } = useThemedActionSheet();
  const { imageProfile, uploadCameraSelectedImage, uploadLibrarySelectedImage } = useUserImageUpload(options);

  const openImageUploadActionSheet = () => {
    const sources = [uploadCameraSelectedImage, uploadLibrarySelectedImage];
    showActionSheetWithOptions(
      {
        options: [t('uploadProfileImage.selfie'), t('uploadProfileImage.library'), t('common.cancel')],
        cancelButtonIndex: sources.length,
      },
      (index = sources.length) => void sources[index]?.(),
    );
  };

  return { openImageUploadActionSheet, isUploading: imageProfile.isLoading };
}
