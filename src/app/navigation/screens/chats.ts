import type { ScreenList } from '../lazyScreen';

export const chatsScreens: ScreenList = {};
