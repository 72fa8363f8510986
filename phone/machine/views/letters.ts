import { readFileSync } from 'node:fs';
import { basename, extname } from 'node:path';
import { parse } from 'opentype.js';

import type { Props } from './nodes';

type Face = (letter: string) => number;

const faces = new Map<string, Face>();
const unknownFace: Face = (letter) => systemWidth(letter, 0.52);

/** Makes the app's typefaces known by their files' names, as Android does. */
export function loadFont(file: string) {
  const bytes = readFileSync(file);
  const font = parse(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.length));
  const widths = new Map<string, number>();
  faces.set(basename(file, extname(file)), (letter) => {
    const known = widths.get(letter);
    if (known !== undefined) return known;
    const glyph = font.charToGlyph(letter);
    const width = glyph.index === 0 ? systemWidth(letter) : (glyph.advanceWidth ?? 0) / font.unitsPerEm;
    widths.set(letter, width);
    return width;
  });
}

/** Android draws with another typeface, and says nothing. */
export const isTypeface = (name: string) => faces.has(name);

/** What only changes the emoji before it: a skin, a joint, the wish for a picture. */
const MODIFIER = /\u200d|\ufe0f|\p{Emoji_Modifier}/u;
/** Two make a flag. */
const HALF_FLAG = /\p{Regional_Indicator}/u;
const EMOJI_WIDTH = 1.245;

/** Glyphs that the app's typeface lacks come from the system's. */
function systemWidth(letter: string, other = 1) {
  if (MODIFIER.test(letter)) return 0;
  if (HALF_FLAG.test(letter)) return EMOJI_WIDTH / 2;
  return /\p{Extended_Pictographic}/u.test(letter) ? EMOJI_WIDTH : other;
}

export function widthOf(
  text: string,
  { fontFamily, fontSize = 14, letterSpacing = 0, textTransform }: Props,
) {
  const face = faces.get(fontFamily) ?? unknownFace;
  const shown = textTransform === 'uppercase' ? text.toUpperCase() : text;
  let width = 0;
  for (const letter of shown) width += face(letter) * fontSize + letterSpacing;
  return width;
}
