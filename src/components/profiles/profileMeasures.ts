import { isSmallDevice } from '#/hooks/layout/deviceSize';

/** The picture at the top of a personal profile. On a low screen it leaves the wall more room. */
export const PROFILE_COVER_IMAGE_HEIGHT = isSmallDevice() ? 200 : 262;
/** The round corners of what lies over the picture, and how far it covers it. */
export const OVERLAY_BORDER_RADIUS = 32;
export const AVATAR_SIZE = 80;
