import { useRef, useState } from 'react';

import type { UserSignedAssetType } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { offerSettings } from '#/hooks/permissions/offerSettings';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { getTranslation } from '#/localization/translator';
import { imagePicker } from '#/platform/image-picker';
import { permissions } from '#/platform/permissions';
import { useMediaUpload } from './useMediaUpload';

const MAX_SIZE_BYTES = 50 * 1024 * 1024;

interface UserImageUploadOptions {
  userAssetType: UserSignedAssetType;
  /** With `height` the shape that the picture is cut to. */
  width?: number;
  height?: number;
  /** From 0 to 1. */
  quality?: number;
  defaultImage?: string | null;
  onSuccess(image: string): void;
  onBeforeUpload?(): void;
}

async function isCameraAllowed() {
  const { status } = await permissions.request('camera');
  if (status === 'granted') return true;

  void offerSettings({
    message: getTranslation('permissions.alert.message', { type: 'camera' }),
    cancelLabel: getTranslation('permissions.alert.cancel'),
    settingsLabel: getTranslation('permissions.alert.grant'),
  });
  return false;
}

/** Lets the user pick a picture, and uploads it. The old one stays until the new one has arrived. */
export function useUserImageUpload({
  userAssetType,
  width = 600,
  height = 900,
  quality = 0.8,
  defaultImage,
  onSuccess,
  onBeforeUpload,
}: UserImageUploadOptions) {
  const [image, setImage] = useState(defaultImage);
  const [isLoading, setIsLoading] = useState(false);
  const isBusy = useRef(false);
  const { uploadUserAsset } = useMediaUpload();
  const { showToast } = useBlurToast();
  const { t } = useLocalization();

  async function pickAndUpload(source: 'library' | 'frontCamera') {
    const picked = await imagePicker.pickImage({ source, crop: { width, height }, quality });
    if (!picked) return;
    if (picked.sizeBytes > MAX_SIZE_BYTES) {
      LoggerService.warn('ImagePicker: File too large', { size: picked.sizeBytes });
      showToast({ title: t('uploadProfileImage.tooLarge') });
      return;
    }

    setIsLoading(true);
    onBeforeUpload?.();
    const uploaded = await uploadUserAsset(
      { file: { path: picked.uri }, type: userAssetType },
      picked.mimeType,
    );
    if (uploaded) {
      onSuccess(uploaded);
      setImage(uploaded);
    } else {
      showToast({ title: t('uploadProfileImage.error') });
    }
  }

  /** A second tap during the first one's work does nothing. */
  async function runOnce(failureMessage: string, operation: () => Promise<void>) {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      await operation();
    } catch (error) {
      LoggerService.warn(failureMessage, { error });
      showToast({ title: t('uploadProfileImage.error') });
    }
    isBusy.current = false;
    setIsLoading(false);
  }

  return {
    imageProfile: { image, isLoading },
    uploadLibrarySelectedImage: () =>
      runOnce('ImagePicker: Library selection error', () => pickAndUpload('library')),
    uploadCameraSelectedImage: () =>
      runOnce('ImagePicker: Camera error', async () => {
        if (await isCameraAllowed()) await pickAndUpload('frontCamera');
      }),
  };
}
