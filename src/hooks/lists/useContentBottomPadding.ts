import { createContext, useContext } from 'react';

import { SPACING_VERTICAL } from '#/theme/spacing';

/** The room that stands between scrolled content and the screen's end. */
export const CONTENT_BOTTOM_GAP = SPACING_VERTICAL[40] as number;

/** The room that the mini player takes above the tab bar while it shows. */
export const BottomChipHeightContext = createContext(0);

export const useContentBottomPadding = () => useContext(BottomChipHeightContext) + CONTENT_BOTTOM_GAP;
