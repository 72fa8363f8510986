const TOUCH_SIZE = 44;

/**
 * What a low control lacks to be hit easily. There may be another one beside it, so it hardly grows in width.
 */
export function slopOf(height: number) {
  if (height >= TOUCH_SIZE) return undefined;
  const room = (TOUCH_SIZE - height) / 2;
  return { top: room, bottom: room, left: 4, right: 4 };
}
