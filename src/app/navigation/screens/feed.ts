import type { ScreenList } from '../lazyScreen';

export const feedScreens: ScreenList = {};
