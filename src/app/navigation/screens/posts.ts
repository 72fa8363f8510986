import type { ScreenList } from '../lazyScreen';

export const postsScreens: ScreenList = {};
