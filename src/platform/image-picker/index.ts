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

const toImage = async ({
  uri,
  mimeType,
  fileSize,
  width,
  height,
}: ImagePickerAsset): Promise<PickedImage> => ({
  uri,
  mimeType: mimeType ?? 'image/jpeg',
  sizeBytes: fileSize ?? (await files.size(uri)),
  width,
  height,
});

export const imagePicker: ImagePicker = {
  async pickImage({ source = 'library', crop, quality } = {}) {
    const options: ImagePickerOptions = {
      mediaTypes: ['images'],
      quality,
      allowsEditing: Boolean(crop),
      aspect: crop && [crop.width, crop.height],
      cameraType: CameraType.front,
    };
    const launch = source === 'library' ? launchImageLibraryAsync : launchCameraAsync;
    const { assets } = await withSystemScreen(() => launch(options));
    return assets?.[0] ? toImage(assets[0]) : null;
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
