import type { ScreenList } from '../lazyScreen';

export const profileEditingScreens: ScreenList = {};
