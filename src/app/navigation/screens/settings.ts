import type { ScreenList } from '../lazyScreen';

export const settingsScreens: ScreenList = {};
