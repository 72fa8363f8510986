import type { ScreenList } from '../lazyScreen';

export const discoveryScreens: ScreenList = {};
