import Svg, { Text as SvgText } from 'react-native-svg';

import { Font } from '#/theme/FontStyles';

const WIDTH = 361;
const HEIGHT = 150;
const LINES = ['GOT', '’EM'];

/** The words over a collected release, as wide as they are told to be. */
export const GotEmSvg = ({ width, color }: { width: number; color: string }) => (
  <Svg
    role="img"
    aria-label="Got ’em"
    width={width}
    height={(width * HEIGHT) / WIDTH}
    viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
  >
    {LINES.map((line, place) => (
      <SvgText
        key={line}
        y={71 + place * 78}
        fill={color}
        fontFamily={Font.ULTRA}
        fontSize={98}
        textLength={WIDTH}
        lengthAdjust="spacingAndGlyphs"
      >
        {line}
      </SvgText>
    ))}
  </Svg>
);
