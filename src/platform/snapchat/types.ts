/** Both open Snapchat, and fail where it is missing. Pictures are PNGs in base64. */
export interface SnapchatBridge {
  shareToSnapchatPreview(
    clientId: string,
    appName: string,
    imageBase64: string,
    caption?: string,
  ): Promise<void>;
  /** `stickerSize` is the sticker's width in the device's pixels. */
  shareToSnapchatCamera(
    clientId: string,
    appName: string,
    imageBase64: string,
    stickerSize: number,
    caption?: string,
  ): Promise<void>;
}
