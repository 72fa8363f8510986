import { createContext, useContext } from 'react';

import { CONTENT_BOTTOM_GAP } from '#/theme/layout';

/** The room that the mini player and other floating parts take above the tab bar. */
export const BottomChipHeightContext = createContext(0);

export const useContentBottomPadding = () => useContext(BottomChipHeightContext) + CONTENT_BOTTOM_GAP;
