import { ScreenWidth } from '#/hooks/layout/deviceSize';

export const MAX_PROFILE_PICTURES = 10;
export const IMAGES_PER_ROW = 2;
export const PADDING_HORIZONTAL = 16;
export const COLUMN_GAP = 12;
export const CAROUSEL_PROFILE_IMAGE_WIDTH =
  (ScreenWidth - 2 * PADDING_HORIZONTAL - (IMAGES_PER_ROW - 1) * COLUMN_GAP) / IMAGES_PER_ROW;
export const CAROUSEL_PROFILE_IMAGE_HEIGHT = CAROUSEL_PROFILE_IMAGE_WIDTH * 1.5;
