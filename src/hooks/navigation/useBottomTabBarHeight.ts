import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MIN_NOTCH_HEIGHT, TAB_BAR_HEIGHT } from '#/navigation/tabBarMetrics';

/** The tab bar's inner space at the bottom. */
export const useNotchHeight = () => Math.max(useSafeAreaInsets().bottom, MIN_NOTCH_HEIGHT);

export const useBottomTabBarHeight = () => TAB_BAR_HEIGHT + useNotchHeight();

export const useBottomTabBarHeightWithoutGradient = () => 60 + useSafeAreaInsets().bottom;
