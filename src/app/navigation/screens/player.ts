import type { ScreenList } from '../lazyScreen';

export const playerScreens: ScreenList = {};
