/** The picture at the top of a personal profile. */
export const PROFILE_COVER_IMAGE_HEIGHT = 262;
/** The round corners of what lies over the picture, and how far it covers it. */
export const OVERLAY_BORDER_RADIUS = 32;
export const AVATAR_SIZE = 80;
