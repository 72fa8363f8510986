import { Image } from 'expo-image';
import { useEffect } from 'react';

import { DEFAULT_IMAGE_CACHING } from '#/components/images/ObluneImage';
import { OBLUNE_IMAGE_WIDTH_MULTIPLIER, optimizeImageUrl } from '#/components/images/optimizeImageUrl';
import { LoggerService } from '#/core/logger/LoggerService';
import type { HomeCard } from '#/transformers/home/types';
import { MUSIC_MEET_CARD_AVATAR_SIZE } from './homeCardLayout';

/** Fetches the large pictures ahead, at the width at which the cards ask for them. */
export function usePicturePrefetch(cards: HomeCard[] | undefined) {
  useEffect(() => {
    const addresses = cards?.flatMap(({ picture, profileId }) => {
      if (typeof picture === 'string') {
        const w = MUSIC_MEET_CARD_AVATAR_SIZE * OBLUNE_IMAGE_WIDTH_MULTIPLIER;
        return optimizeImageUrl({ uri: picture, w });
      }
      LoggerService.warn('Meet card profile is missing profile picture.', { profileId });
      return [];
    });
    if (addresses?.length) void Image.prefetch(addresses, DEFAULT_IMAGE_CACHING);
  }, [cards]);
}
