import Svg, { Path, Rect } from 'react-native-svg';

import { Color } from '#/theme/Color';

const SIZE = 32;

const LINE = { fill: 'none', stroke: Color.WHITE_95_SOLID, strokeWidth: 2, strokeLinecap: 'round' } as const;

export const TrackIcon = () => (
  <Svg aria-hidden width={SIZE} height={SIZE} viewBox="0 0 32 32" opacity={0.8}>
    <Path d="M12 22V9.5L25 7V19.5" strokeLinejoin="round" {...LINE} />
    <Path d="M12 13.5L25 11" {...LINE} />
    <Path d="M12 22a3 3 0 1 1-6 0a3 3 0 0 1 6 0zM25 19.5a3 3 0 1 1-6 0a3 3 0 0 1 6 0z" {...LINE} />
  </Svg>
);

export const PollIcon = () => (
  <Svg aria-hidden width={SIZE} height={SIZE} viewBox="0 0 32 32" opacity={0.8}>
    <Rect x={6} y={7} width={20} height={4} rx={2} fill={Color.WHITE_95_SOLID} />
    <Rect x={6} y={14} width={20} height={4} rx={2} fill={Color.WHITE_95_SOLID} />
    <Rect x={6} y={21} width={12} height={4} rx={2} fill={Color.WHITE_95_SOLID} />
  </Svg>
);
