import { Color } from './Color';

/** Chips and buttons that float over the content; cards and rows have no shadow. */
export const FLOATING_SHADOW = { boxShadow: `0 8px 20px ${Color.BLACK_40}` };
export const ARTWORK_SHADOW = { boxShadow: `0 16px 40px ${Color.BLACK_30}` };
