import type { ScreenList } from '../lazyScreen';

export const musicServicesScreens: ScreenList = {};
