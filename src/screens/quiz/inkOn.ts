import { Color } from '#/theme/Color';

/** The letters' colour on a subject's own ground. */
export const inkOn = (isDarkMode: boolean) => (isDarkMode ? Color.WHITE_95_SOLID : Color.BLACK_90_SOLID);
