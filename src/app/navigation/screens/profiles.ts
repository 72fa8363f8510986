import type { ScreenList } from '../lazyScreen';

export const profilesScreens: ScreenList = {};
