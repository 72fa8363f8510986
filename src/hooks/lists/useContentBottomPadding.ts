import { createContext, useContext } from 'react';

import { CONTENT_BOTTOM_GAP } from '#/theme/layout';

/** The room that the mini player takes above the tab bar while it shows. */
export const BottomChipHeightContext = createContext(0);

export const useContentBottomPadding = () => useContext(BottomChipHeightContext) + CONTENT_BOTTOM_GAP;
