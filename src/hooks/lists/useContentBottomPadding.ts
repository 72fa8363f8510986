import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CONTENT_BOTTOM_GAP } from '#/theme/layout';

/** The room that the mini player and other floating parts take above the tab bar. Outside the tabs there are none. */
export const BottomChipHeightContext = createContext<number | null>(null);

export function useContentBottomPadding() {
  const { bottom } = useSafeAreaInsets();
  return (useContext(BottomChipHeightContext) ?? bottom) + CONTENT_BOTTOM_GAP;
}
