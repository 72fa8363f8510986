import type { ScreenList } from '../lazyScreen';

export const sharingScreens: ScreenList = {};
