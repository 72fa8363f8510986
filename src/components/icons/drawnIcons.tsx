import type { ReactNode } from 'react';
import { Circle, G, Path, Text as SvgText } from 'react-native-svg';

import { GLYPHS } from '#/assets/icons/glyphs';
import { MARKS } from '#/assets/icons/marks';
import { Color } from '#/theme/Color';
import { Font } from '#/theme/FontStyles';

interface Drawing {
  viewBox: string;
  /** Gets the requested colours, from the lowest layer up; without any, the icon's own colours apply. */
  draw(color: string, above?: string): ReactNode;
  ownColor?: string;
  /** Width by height, for icons that are no squares. */
  ratio?: number;
}

const mark = (name: keyof typeof MARKS): Drawing => {
  const [viewBox, outline] = MARKS[name];
  const [, , width = 1, height = 1] = viewBox.split(' ').map(Number);
  return {
    viewBox,
    ratio: width / height,
    draw: (color) => <Path d={outline} fill={color} fillRule="evenodd" />,
  };
};

/** A glyph of 256 scaled by `scale` and centred at `center`. */
const placed = (glyph: string, center: number, scale: number, color: string) => (
  <G transform={`translate(${center - 128 * scale} ${center - 128 * scale}) scale(${scale})`}>
    <Path d={glyph} fill={color} />
  </G>
);

const roomy = (glyph: string, viewBox: string): Drawing => ({
  viewBox,
  draw: (color) => <Path d={glyph} fill={color} />,
});

const onDisc = (glyph: string): Drawing => ({
  viewBox: '0 0 32 32',
  draw: (color) => (
    <>
      <Circle cx={16} cy={16} r={16} fill={color} fillOpacity={0.1} />
      {placed(glyph, 16, 18 / 256, color)}
    </>
  ),
});

const crossOnDisc = (plain: string): Drawing => ({
  viewBox: '0 0 256 256',
  draw: (color, above) =>
    above ? (
      <>
        <Circle cx={128} cy={128} r={104} fill={color} />
        {placed(GLYPHS.x, 128, 0.55, above)}
      </>
    ) : (
      <Path d={plain} fill={color} />
    ),
});

const STAR_STEP = 18;

/** Positions of the coins on a square of 60, like the pips of a die. */
const PIPS: Record<string, [number, number][]> = {
  One: [[30, 30]],
  Two: [
    [21, 21],
    [39, 39],
  ],
  Three: [
    [18, 18],
    [30, 30],
    [42, 42],
  ],
  Four: [
    [21, 21],
    [39, 21],
    [21, 39],
    [39, 39],
  ],
  Five: [
    [18, 18],
    [42, 18],
    [30, 30],
    [18, 42],
    [42, 42],
  ],
  Six: [
    [21, 15],
    [39, 15],
    [21, 30],
    [39, 30],
    [21, 45],
    [39, 45],
  ],
};

const COIN = 24;

const coins = Object.fromEntries(
  Object.entries(PIPS).map(([count, places]): [string, Drawing] => [
    `earnTopUpCredits${count}`,
    {
      viewBox: '0 0 60 60',
      ownColor: Color.STAR_BLUE,
      draw: (color) =>
        places.map(([x, y]) => (
          <G key={`${x} ${y}`} transform={`translate(${x - COIN / 2} ${y - COIN / 2}) scale(${COIN / 12})`}>
            <Path d={MARKS.currency[1]} fill={color} fillRule="evenodd" />
            <Circle cx={6} cy={6} r={6} fill="none" stroke={Color.WHITE_10_SOLID} strokeWidth={0.75} />
          </G>
        )),
    },
  ]),
) as Record<`earnTopUpCredits${'One' | 'Two' | 'Three' | 'Four' | 'Five' | 'Six'}`, Drawing>;

/** The icons that are more than one outline in one colour. */
export const DRAWN_ICONS = {
  ...coins,
  backArrowDown: roomy(GLYPHS.backArrowDown, '-192 -192 640 640'),
  dotdotdot: roomy(GLYPHS.dotdotdot, '-192 -192 640 640'),
  stepBackwards: roomy(GLYPHS.stepBackwards, '-100 -100 456 456'),
  stepForward: roomy(GLYPHS.stepForward, '-100 -100 456 456'),
  globalSearch: onDisc(GLYPHS.globalSearch),
  adjust: onDisc(GLYPHS.adjust),
  activityHeart: onDisc(GLYPHS.activityHeart),
  borderedRewind: {
    viewBox: '0 0 48 48',
    draw: (color) => (
      <>
        <Circle cx={24} cy={24} r={23} fill={color} fillOpacity={0.1} stroke={color} strokeOpacity={0.2} />
        {placed(GLYPHS.borderedRewind, 24, 20 / 256, color)}
      </>
    ),
  },
  verified: {
    viewBox: '0 0 256 256',
    draw: () => (
      <>
        <Circle cx={128} cy={128} r={60} fill={Color.BLACK_90_SOLID} />
        <Path d={GLYPHS.verified} fill={Color.YELLOW} />
      </>
    ),
  },
  greenDot: { viewBox: '0 0 256 256', draw: () => <Path d={GLYPHS.greenDot} fill={Color.GREEN} /> },
  redWarning: {
    viewBox: '0 0 256 256',
    ownColor: Color.ERROR_RED,
    draw: (color) => <Path d={GLYPHS.redWarning} fill={color} />,
  },
  close: crossOnDisc(GLYPHS.close),
  xRounded: crossOnDisc(GLYPHS.xRounded),
  xBold: {
    viewBox: '0 0 256 256',
    draw: (color) => <Path d={GLYPHS.xBold} fill={color} stroke={color} strokeWidth={14} />,
  },
  reposted: {
    viewBox: '0 0 256 256',
    draw: (color) => (
      <>
        <Path d={GLYPHS.reposted} fill={color} />
        {placed(GLYPHS.check, 128, 0.4, color)}
      </>
    ),
  },
  appDownload: {
    viewBox: '48 8 160 240',
    draw: (color) => (
      <>
        <Path d={GLYPHS.appDownload} fill={color} />
        {placed(GLYPHS.arrowLineDown, 128, 0.34, color)}
      </>
    ),
  },
  album: {
    viewBox: '0 0 256 256',
    draw: (color) => (
      <>
        <Path d={GLYPHS.albumShade} fill={color} fillOpacity={0.2} />
        <Path d={GLYPHS.album} fill={color} />
      </>
    ),
  },
  fiveStarsRating: {
    viewBox: '0 0 86 14',
    ratio: 86 / 14,
    ownColor: Color.YELLOW,
    draw: (color) =>
      [0, 1, 2, 3, 4].map((star) => (
        <G key={star} transform={`translate(${star * STAR_STEP} 0.5) scale(0.5)`}>
          <Path d={MARKS.star[1]} fill={color} />
        </G>
      )),
  },
  ObluneLogo: mark('ObluneLogo'),
  obluneOutlined: {
    viewBox: '-3 -3 122 76',
    ratio: 122 / 76,
    draw: (color) => <Path d={MARKS.ObluneLogo[1]} fill="none" stroke={color} strokeWidth={5} />,
  },
  obluneWordmark: mark('obluneWordmark'),
  wordmarkStacked: mark('wordmarkStacked'),
  lathmarkWordmark: {
    viewBox: '0 0 337 162',
    ratio: 337 / 162,
    draw: (color) =>
      ['LATH', 'MARK'].map((line, place) => (
        <SvgText
          key={line}
          y={75 + place * 87}
          fill={color}
          fontFamily={Font.ULTRA}
          fontSize={100}
          textLength={337}
          lengthAdjust="spacingAndGlyphs"
        >
          {line}
        </SvgText>
      )),
  },
  obluneWatermark: {
    viewBox: '0 0 64 12',
    ratio: 64 / 12,
    draw: (color) => (
      <>
        <G transform={`scale(${20 / 116})`}>
          <Path d={MARKS.ObluneLogo[1]} fill={color} />
        </G>
        <G transform={`translate(24 0.6) scale(${40 / 118})`}>
          <Path d={MARKS.obluneWordmark[1]} fill={color} fillRule="evenodd" />
        </G>
      </>
    ),
  },
  obluneDownloadWordmark: {
    viewBox: '0 0 129 20',
    ratio: 129 / 20,
    draw: (color) => (
      <>
        <G transform={`translate(27 0) scale(${20 / 256})`}>
          <Path d={GLYPHS.arrowCircleDown} fill={color} />
        </G>
        <G transform={`translate(55 0) scale(${74 / 118})`}>
          <Path d={MARKS.obluneWordmark[1]} fill={color} fillRule="evenodd" />
        </G>
      </>
    ),
  },
  oblune: mark('currency'),
  currency: mark('currency'),
  vuviv: mark('vuviv'),
  star: mark('star'),
  chatBadgeSupported: mark('chatBadgeSupported'),
} satisfies Record<string, Drawing>;

export const findDrawing = (name: string): Drawing | undefined =>
  Object.hasOwn(DRAWN_ICONS, name) ? DRAWN_ICONS[name as keyof typeof DRAWN_ICONS] : undefined;
