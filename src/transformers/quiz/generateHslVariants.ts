import { Color } from '#/theme/Color';
import { toHsl } from '#/utils/toHsl';

const STEP = 10;
const FINE_STEP = 0.5;

/** The least contrast between letters and the ground that they stand on. */
const READABLE = 4.5;
const WITH_MARGIN = 4.6;
/** How bright the two inks look, `WHITE_95_SOLID` and `BLACK_90_SOLID`. */
const LIGHT_INK = 0.896;
const DARK_INK = 0.009;

/** How bright a colour looks, from 0 to 1. */
function luminanceOf(hue: number, saturation: number, lightness: number) {
  const range = (saturation / 100) * Math.min(lightness / 100, 1 - lightness / 100);
  const channel = (offset: number) => {
    const sector = (offset + hue / 30) % 12;
    const value = lightness / 100 - range * Math.max(-1, Math.min(sector - 3, 9 - sector, 1));
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * channel(0) + 0.7152 * channel(8) + 0.0722 * channel(4);
}

const contrast = (brighter: number, darker: number) => (brighter + 0.05) / (darker + 0.05);

const rounded = (value: number) => Math.round(value * 100) / 100;

/**
 * The two shades of a subject's gradient, and whether light letters are needed on them. A middle tone, on which
 * neither ink can be read, is darkened, and so is any other where the letters have to be light.
 */
export function generateHslVariants(colour: string = Color.WHITE, needsLightInk = false) {
  const { hue, saturation, lightness } = toHsl(colour);
  const luminanceAt = (value: number) => luminanceOf(hue, saturation, Math.max(value, 0));
  const isDarkMode = needsLightInk || contrast(luminanceAt(lightness - STEP), DARK_INK) < READABLE;
  let lighter = isDarkMode ? lightness + STEP : lightness;
  while (isDarkMode && contrast(LIGHT_INK, luminanceAt(lighter)) < WITH_MARGIN) lighter -= FINE_STEP;

  const shade = (value: number) =>
    `hsl(${rounded(hue)}, ${rounded(saturation)}%, ${rounded(Math.max(value, 0))}%)`;
  return { isDarkMode, lighterColor: shade(lighter), darkerColor: shade(lighter - STEP) };
}
