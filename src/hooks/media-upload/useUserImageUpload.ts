import { useRef, useState } from 'react';

import type { UserSignedAssetType } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { offerSettings } from '#/hooks/permissions/offerSettings';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { getTranslation } from '#/localization/translator';
import { imagePicker, type PickedImage } from '#/platform/image-picker';
import { permissions } from '#/platform/permissions';
import { useMediaUpload } from './useMediaUpload';

const MAX_SIZE_BYTES = 50 * 1024 * 1024;

type Source = 'library' | 'frontCamera';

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
  onFailure?(): void;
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

/** Lets the user pick pictures, and uploads them. The old one stays until the new one has arrived. */
export function useUserImageUpload({
  userAssetType,
  width = 600,
  height = 900,
  quality = 0.8,
  defaultImage,
  onSuccess,
  onBeforeUpload,
  onFailure,
}: UserImageUploadOptions) {
  const [image, setImage] = useState(defaultImage);
  const [uploads, setUploads] = useState(0);
  const isPicking = useRef(false);
  const lastUpload = useRef<Promise<boolean>>(undefined);
  const { uploadUserAsset } = useMediaUpload();
  const { showToast } = useBlurToast();
  const { t } = useLocalization();

  /** A second tap while the picker is open does nothing. */
  async function pick(source: Source) {
    if (isPicking.current) return null;
    isPicking.current = true;
    try {
      if (source === 'frontCamera' && !(await isCameraAllowed())) return null;
      return await imagePicker.pickImage({ source, crop: { width, height }, quality });
    } finally {
      isPicking.current = false;
    }
  }

  /** Pictures are uploaded side by side, and arrive in the order in which they were picked. */
  async function upload({ uri, mimeType }: PickedImage, previous?: Promise<unknown>) {
    onBeforeUpload?.();
    setUploads((count) => count + 1);
    const uploaded = await uploadUserAsset({ file: { path: uri }, type: userAssetType }, mimeType);
    await previous;
    setUploads((count) => count - 1);
    if (uploaded) {
      onSuccess(uploaded);
      setImage(uploaded);
    } else {
      showToast({ title: t('uploadProfileImage.error') });
      onFailure?.();
    }
    return !!uploaded;
  }

  /** Resolves to false if a picture that was chosen isn't there, of which the person has been told. */
  async function pickAndUpload(source: Source) {
    try {
      const picked = await pick(source);
      if (!picked) return true;
      if (picked.sizeBytes <= MAX_SIZE_BYTES) {
        lastUpload.current = upload(picked, lastUpload.current);
        return await lastUpload.current;
      }
      LoggerService.warn('ImagePicker: File too large', { size: picked.sizeBytes });
      showToast({ title: t('uploadProfileImage.tooLarge') });
    } catch (error) {
      const place = source === 'library' ? 'Library selection' : 'Camera';
      LoggerService.warn(`ImagePicker: ${place} error`, { error });
      showToast({ title: t('uploadProfileImage.error') });
    }
    return false;
  }

  return {
    imageProfile: { image, isLoading: uploads > 0 },
    uploadLibrarySelectedImage: () => pickAndUpload('library'),
    uploadCameraSelectedImage: () => pickAndUpload('frontCamera'),
  };
}
