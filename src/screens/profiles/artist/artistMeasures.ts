import { calculateScaledSize, ScreenWidth } from '#/hooks/layout/deviceSize';

export const ARTIST_HEADER_IMAGE_HEIGHT = calculateScaledSize(340);
/** The rest of the square picture, which the header covers until it is pulled down. */
export const COVERED_IMAGE_HEIGHT = ScreenWidth - ARTIST_HEADER_IMAGE_HEIGHT;
/** The pull at which the picture is largest, which is also as far as the name follows. */
export const MAX_IMAGE_SCALE_SCROLL_OFFSET_THRESHOLD = ARTIST_HEADER_IMAGE_HEIGHT / 2;
