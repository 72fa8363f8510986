interface Line {
  min: number;
  max: number;
  lineWidth: number;
}

export function getValueFromPosition({ min, max, lineWidth }: Line, position: number) {
  'worklet';
  return Math.round((position / lineWidth) * (max - min) + min);
}

export function getOffsetFromValue({ min, max, lineWidth }: Line, value: number) {
  'worklet';
  return max === min ? 0 : ((value - min) / (max - min)) * lineWidth;
}

/** How close the two ends may come on screen, for fingers and for the values' own gap. */
export function getMinDistance({ min, max, lineWidth }: Line, deltaWidth: number, delta: number) {
  'worklet';
  return max === min ? deltaWidth : Math.max(deltaWidth, (delta / (max - min)) * lineWidth);
}
