export const TAB_BAR_HEIGHT = 48;
/** The tab bar's inner space at the bottom is never smaller than this. */
export const MIN_NOTCH_HEIGHT = 14;

/** The mini player's disc and artwork. */
export const CHIP_HEIGHT = 44;
/** The mini player's chip. */
export const EXPANDED_CHIP_HEIGHT = CHIP_HEIGHT + 8;
export const PLAYER_BOTTOM_TABS_GAP = 8;
/** The height that the mini player takes above the tab bar. */
export const MINI_PLAYER_ROOM = EXPANDED_CHIP_HEIGHT + PLAYER_BOTTOM_TABS_GAP;

export const DYNAMIC_AVATAR_BACKGROUND_COLOR = 'hsla(309, 45%, 25%, 1)';
export const DYNAMIC_AVATAR_GRADIENT_COLORS = ['hsla(309, 45%, 25%, 1)', 'hsla(309, 45%, 25%, 0.5)'] as const;

export const MATERIAL_TOP_TAB_SWIPE_ENABLED = true;
