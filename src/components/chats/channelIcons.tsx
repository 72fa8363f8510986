import Svg, { Circle, Ellipse, Line, Path, Rect, type SvgProps } from 'react-native-svg';

import { Color } from '#/theme/Color';

const SIZE = 16;
const BOX = {
  width: SIZE,
  height: SIZE,
  viewBox: '0 0 16 16',
  fill: 'none',
  // Beside a long name.
  style: { flexShrink: 0 },
};

/** Everybody may come in. */
export function GlobeIcon({ color, stroke = Color.GREEN, ...props }: SvgProps) {
  const line = { stroke: color ?? stroke, strokeWidth: 1.5 };
  return (
    <Svg aria-hidden {...BOX} {...props}>
      <Circle cx={8} cy={8} r={5.75} {...line} />
      <Ellipse cx={8} cy={8} rx={2.4} ry={5.75} {...line} />
      <Line x1={2.25} y1={8} x2={13.75} y2={8} {...line} />
    </Svg>
  );
}

/** Whoever wants to come in has to ask. */
export function LockIcon({ color, fill = Color.ORANGE, ...props }: SvgProps) {
  const paint = color ?? fill;
  return (
    <Svg aria-hidden {...BOX} {...props}>
      <Path d="M5 7.5V5a3 3 0 0 1 6 0v2.5" stroke={paint} strokeWidth={1.6} strokeLinecap="round" />
      <Rect x={3} y={7} width={10} height={7} rx={2} fill={paint} />
    </Svg>
  );
}
