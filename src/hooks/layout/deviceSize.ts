import { frame } from '#/platform/frame';

const { width, height } = frame.current();

/** The window's size, read once at the start. Use `useFrame` for what has to follow changes. */
export const ScreenWidth = width;
export const ScreenHeight = height;

const DESIGN_WIDTH = 393;

/** A size from the design, scaled to this window. */
export const calculateScaledSize = (size: number) => (size * ScreenWidth) / DESIGN_WIDTH;

/** In either orientation. */
export const isSmallDevice = () => Math.min(width, height) <= 414 && Math.max(width, height) <= 736;
export const useIsSmallDevice = isSmallDevice;
