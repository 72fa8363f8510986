import { useContext } from 'react';

import { BottomChipHeightContext } from '#/hooks/lists/useContentBottomPadding';

/** The extra room that a screen leaves at its end while the mini player or a card floats above the tab bar. */
export const useAdjustedBottomTabBarHeight = () => useContext(BottomChipHeightContext) ?? 0;
