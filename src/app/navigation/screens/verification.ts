import type { ScreenList } from '../lazyScreen';

export const verificationScreens: ScreenList = {};
