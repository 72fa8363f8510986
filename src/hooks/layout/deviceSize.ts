import { frame } from '#/platform/frame';

const { width, height } = frame.current();

/** The window's size, read once at the start. Use `useFrame` for what has to follow changes. */
export const ScreenWidth = width;
export const ScreenHeight = height;

const DESIGN_WIDTH = 393;

/** A size from the design, scaled to this window. */
export const calculateScaledSize = (size: number) => (size * ScreenWidth) / DESIGN_WIDTH;

const SIZE_CLASSES = [
  { name: 'small', shorter: 414, longer: 736 },
  { name: 'normal', shorter: 414, longer: 896 },
  { name: 'large', shorter: 390, longer: 844 },
  { name: 'extraLarge', shorter: 428, longer: 984 },
] as const;

/** The first class that the window fits into, in either orientation. */
function getDeviceSize() {
  const shorter = Math.min(width, height);
  const longer = Math.max(width, height);
  return SIZE_CLASSES.find((size) => shorter <= size.shorter && longer <= size.longer)?.name ?? 'extraLarge';
}

export const isSmallDevice = () => getDeviceSize() === 'small';
export const useIsSmallDevice = isSmallDevice;
