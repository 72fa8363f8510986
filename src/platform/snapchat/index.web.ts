import { shareTo } from '#/platform/share';
import type { SnapchatBridge } from './types';

const toAddress = (imageBase64: string) => `data:image/png;base64,${imageBase64}`;

export const SnapchatShareBridge: SnapchatBridge = {
  shareToSnapchatPreview: (_clientId, _appName, imageBase64, text) =>
    shareTo('snapchat', { picture: toAddress(imageBase64), text }),
  shareToSnapchatCamera: (_clientId, _appName, imageBase64, _stickerSize, text) =>
    shareTo('snapchat', { sticker: toAddress(imageBase64), text }),
};
