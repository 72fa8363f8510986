import { isSmallDevice } from '#/hooks/layout/deviceSize';

/** The picture at the top of a personal profile. On a low screen it leaves the wall more room. */
export const PROFILE_COVER_IMAGE_HEIGHT = isSmallDevice() ? 200 : 262;
/** The round corners of what lies over the picture, and how far it covers it. */
export const OVERLAY_BORDER_RADIUS = 32;
export const AVATAR_SIZE = 80;
/** Between the parts of the header. */
export const HEADER_GAP = isSmallDevice() ? 8 : 12;
/** What is known of somebody in figures, which stands in one row on a low screen. */
export const FACTS = {
  flexDirection: isSmallDevice() ? 'row' : 'column',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 12,
} as const;
