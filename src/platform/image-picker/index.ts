import {
  CameraType,
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
} from 'expo-image-picker';

import { files } from '#/platform/files';
import { withSystemScreen } from '#/platform/systemScreen';
import { forgetPlace } from './forgetPlace';
import type { ImagePicker, PickedImage } from './types';

export type { PickedImage, PickedVideo, PickImageOptions } from './types';

const JPEG = 'image/jpeg';
const PNG = 'image/png';

/** At full quality Android hands over the file as it is, which may be of a kind that nobody else can show. */
const HIGHEST_QUALITY = 0.99;

/** Type and size are told of the original; what lies at the address was compressed to a PNG or a JPEG. */
async function toImage({ uri, mimeType }: ImagePickerAsset): Promise<PickedImage> {
  if (!uri) throw new Error('The picture can’t be read');
  return { uri, mimeType: mimeType === PNG ? PNG : JPEG, sizeBytes: await files.size(uri) };
}

/** The system's cropper keeps a PNG as it is, however large, but its base64 copy is always a JPEG. */
async function toJpeg(asset: ImagePickerAsset): Promise<ImagePickerAsset> {
  if (!asset.base64 || asset.mimeType === JPEG) return asset;
  return { ...asset, uri: await files.writeTemporary(asset.base64, 'jpg'), mimeType: JPEG };
}

export const imagePicker: ImagePicker = {
  async pickImage({ source = 'library', crop, quality = HIGHEST_QUALITY } = {}) {
    const options: ImagePickerOptions = {
      mediaTypes: ['images'],
      quality: Math.min(quality, HIGHEST_QUALITY),
      allowsEditing: Boolean(crop),
      base64: Boolean(crop),
      aspect: crop && [crop.width, crop.height],
      cameraType: CameraType.front,
    };
    const launch = source === 'library' ? launchImageLibraryAsync : launchCameraAsync;
    const { assets } = await withSystemScreen(() => launch(options));
    return assets?.[0] ? toImage(await toJpeg(assets[0])) : null;
  },
  async pickImages({ limit, quality = HIGHEST_QUALITY }) {
    const { assets } = await withSystemScreen(() =>
      launchImageLibraryAsync({
        mediaTypes: ['images'],
        quality: Math.min(quality, HIGHEST_QUALITY),
        allowsMultipleSelection: true,
        orderedSelection: true,
        selectionLimit: limit,
      }),
    );
    return (assets ?? []).map(toImage);
  },
  async pickVideo() {
    const { assets } = await withSystemScreen(() => launchImageLibraryAsync({ mediaTypes: ['videos'] }));
    const video = assets?.[0];
    if (!video) return null;
    const { uri, width, height } = video;
    // Not every video is encoded anew before it is sent.
    forgetPlace(uri);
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
