import type { ScreenList } from '../lazyScreen';

export const quizScreens: ScreenList = {};
