import type { ScreenList } from '../lazyScreen';

export const collectablesScreens: ScreenList = {};
