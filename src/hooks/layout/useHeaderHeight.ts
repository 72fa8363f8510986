import { HEADER_HEIGHT } from '#/theme/layout';
import { useVerticalInsets } from './useVerticalInsets';

export const useHeaderHeight = () => HEADER_HEIGHT + useVerticalInsets().top;
