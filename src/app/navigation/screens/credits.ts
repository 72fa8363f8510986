import type { ScreenList } from '../lazyScreen';

export const creditsScreens: ScreenList = {};
