import { initialWindowMetrics } from 'react-native-safe-area-context';

/** How much of the screen's bottom the system's own navigation covers; a browser has none. */
export const getNavigationBarHeight = () => initialWindowMetrics?.insets.bottom ?? 0;
