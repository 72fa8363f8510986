import { requireNativeModule } from 'expo';
import { File } from 'expo-file-system';

import { files } from '#/platform/files';
import { withSystemScreen } from '#/platform/systemScreen';
import type { SnapchatBridge } from './types';

/** From `modules/snapchat`. Takes a picture by an address that other apps can read. */
const snapchat = requireNativeModule<{
  openPreview(clientId: string, appName: string, picture: string, caption: string | null): Promise<void>;
  openCamera(
    clientId: string,
    appName: string,
    picture: string,
    stickerSize: number,
    caption: string | null,
  ): Promise<void>;
}>('ObluneSnapchat');

const toReadable = async (imageBase64: string) =>
  new File(await files.writeTemporary(imageBase64, 'png')).contentUri;

export const SnapchatShareBridge: SnapchatBridge = {
  shareToSnapchatPreview: (clientId, appName, imageBase64, caption) =>
    withSystemScreen(async () =>
      snapchat.openPreview(clientId, appName, await toReadable(imageBase64), caption ?? null),
    ),
  shareToSnapchatCamera: (clientId, appName, imageBase64, stickerSize, caption) =>
    withSystemScreen(async () =>
      snapchat.openCamera(clientId, appName, await toReadable(imageBase64), stickerSize, caption ?? null),
    ),
};
