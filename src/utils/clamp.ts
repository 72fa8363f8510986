/** Animations use it too, away from the script's thread. */
export function clamp(value: number, lower: number, upper: number) {
  'worklet';
  return Math.min(Math.max(lower, value), upper);
}
