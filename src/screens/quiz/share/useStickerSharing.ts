import type { ReactNode } from 'react';

import {
  getImageBase64Bytes,
  useAutomaticGenerateCanvasImage,
} from '#/components/sharing/useAutomaticGenerateCanvasImage';
import { ScreenHeight, ScreenWidth } from '#/hooks/layout/deviceSize';
import type { useGenerateAndShareLink } from '#/hooks/sharing/useGenerateAndShareLink';
import { useShareOnSnapchat } from '#/hooks/sharing/useShareOnSnapchat';

interface Input {
  /** Without a drawing no picture is made, and nothing is shared. */
  sticker?: ReactNode;
  background?: ReactNode;
  shareOnInstagramStory: ReturnType<typeof useGenerateAndShareLink>['shareOnInstagramStory'];
}

const STORY = { width: ScreenWidth, height: ScreenHeight };

/** Hands a sticker to the apps that lay one over a story. */
export function useStickerSharing({ sticker, background, shareOnInstagramStory }: Input) {
  const front = useAutomaticGenerateCanvasImage({
    component: sticker,
    ignoreDimensionsOnPrepareImageView: true,
    enabled: !!sticker,
  });
  const back = useAutomaticGenerateCanvasImage({
    component: background,
    dimensions: STORY,
    enabled: !!background,
  });
  const { canvasImage } = front;
  const { shareOnSnapchatCamera } = useShareOnSnapchat({
    imageBase64: canvasImage ? getImageBase64Bytes(canvasImage) : undefined,
    stickerWidth: ScreenWidth / 1.5,
  });
  return {
    StickerPrepareImageView: front.PrepareImageView,
    isGeneratingSticker: front.isGenerating,
    InstagramStickerBackgroundPrepareImageView: back.PrepareImageView,
    isGeneratingInstagramStickerBackground: back.isGenerating,
    shareOnInstagramStoryWithSticker: async () =>
      !!canvasImage &&
      shareOnInstagramStory({ sticker: canvasImage, picture: back.canvasImage ?? undefined }),
    shareOnSnapchatCamera,
  };
}
