import type { ScreenList } from '../lazyScreen';

export const accountsScreens: ScreenList = {};
