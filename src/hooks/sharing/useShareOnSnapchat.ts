import { PixelRatio } from 'react-native';

import { SNAPCHAT_CLIENT_ID } from '#/core/settings/buildConstants';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { SnapchatShareBridge } from '#/platform/snapchat';
import { reportFailure } from '#/services/toast/reportFailure';
import { useSnapchatShareFlagState } from './useSnapchatShareFlagState';

interface Input {
  /** Without the prefix of a data address; none while the picture is being made. */
  imageBase64?: string;
  caption?: string;
  /** In points. */
  stickerWidth?: number;
}

const DEFAULT_STICKER_WIDTH = 300;
const PIXEL_RATIO = PixelRatio.get();

/** Hands a picture to Snapchat: as the snap itself, or as a sticker on its camera. */
export function useShareOnSnapchat({ imageBase64, caption, stickerWidth = DEFAULT_STICKER_WIDTH }: Input) {
  const { t } = useLocalization();
  const { isSnapchatShareEnabled } = useSnapchatShareFlagState();

  const withPicture = (open: (picture: string) => Promise<void>) => () => {
    if (!imageBase64 || !isSnapchatShareEnabled) return;
    open(imageBase64).catch((error) =>
      reportFailure('The picture could not be handed to Snapchat', { error }),
    );
  };

  return {
    shareOnSnapchatPreview: withPicture((picture) =>
      SnapchatShareBridge.shareToSnapchatPreview(SNAPCHAT_CLIENT_ID, t('appName'), picture, caption),
    ),
    shareOnSnapchatCamera: withPicture((picture) =>
      SnapchatShareBridge.shareToSnapchatCamera(
        SNAPCHAT_CLIENT_ID,
        t('appName'),
        picture,
        stickerWidth * PIXEL_RATIO,
        caption,
      ),
    ),
  };
}
