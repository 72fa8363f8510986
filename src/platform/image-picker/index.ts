import {
  CameraType,
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
} from 'expo-image-picker';

import { files } from '#/platform/files';
import { withSystemScreen } from '#/platform/systemScreen';
import type { ImagePicker, PickedImage } from './types';

export type { PickedImage, PickedVideo, PickImageOptions } from './types';

const JPEG = 'image/jpeg';

const toImage = async ({
  uri,
  mimeType,
  fileSize,
  width,
  height,
}: ImagePickerAsset): Promise<PickedImage> => ({
  uri,
  mimeType: mimeType ?? JPEG,
  sizeBytes: fileSize ?? (await files.size(uri)),
  width,
  height,
});

/** The system's cropper keeps a PNG as it is, however large, but its base64 copy is always a JPEG. */
async function toJpeg(asset: ImagePickerAsset): Promise<ImagePickerAsset> {
  if (!asset.base64 || asset.mimeType === JPEG) return asset;
  const uri = await files.writeTemporary(asset.base64, 'jpg');
  return { ...asset, uri, mimeType: JPEG, fileSize: undefined };
}

export const imagePicker: ImagePicker = {
  async pickImage({ source = 'library', crop, quality } = {}) {
    const options: ImagePickerOptions = {
      mediaTypes: ['images'],
      quality,
      allowsEditing: Boolean(crop),
      base64: Boolean(crop),
      aspect: crop && [crop.width, crop.height],
      cameraType: CameraType.front,
    };
    const launch = source === 'library' ? launchImageLibraryAsync : launchCameraAsync;
    const { assets } = await withSystemScreen(() => launch(options));
    return assets?.[0] ? toImage(await toJpeg(assets[0])) : null;
  },
  async pickImages({ limit, quality }) {
    const { assets } = await withSystemScreen(() =>
      launchImageLibraryAsync({
        mediaTypes: ['images'],
        quality,
        allowsMultipleSelection: true,
        orderedSelection: true,
        selectionLimit: limit,
      }),
    );
    return Promise.all((assets ?? []).map(toImage));
  },
  async pickVideo() {
    const { assets } = await withSystemScreen(() => launchImageLibraryAsync({ mediaTypes: ['videos'] }));
    const video = assets?.[0];
    if (!video) return null;
    const { uri, width, height } = video;
    return {
      assetId: video.assetId ?? uri,
      uri,
      mimeType: video.mimeType ?? 'video/mp4',
      durationSeconds: (video.duration ?? 0) / 1000,
      sizeBytes: video.fileSize ?? (await files.size(uri)),
      width,
      height,
    };
  },
};
