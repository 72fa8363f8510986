import { Image } from 'expo-image';

import { IMAGE_WIDTHS, optimizeImageUrl } from '#/core/optimizeImageUrl';
import { DEFAULT_IMAGE_CACHING } from './ObluneImage';

/** Fetches a picture ahead at every width, for callers that can't tell which one will be shown. */
export const prefetchOptimizedImages = (url: string) =>
  Image.prefetch(
    IMAGE_WIDTHS.map((w) => optimizeImageUrl({ uri: url, w })),
    DEFAULT_IMAGE_CACHING,
  );
