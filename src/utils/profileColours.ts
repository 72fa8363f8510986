const HUES = 256;

/** A hue from 0 to 255 that belongs to a profile; without an id any hue. */
export function getProfileColourId(value?: number | string | null): number {
  if (typeof value === 'number' && Number.isFinite(value)) return ((value % HUES) + HUES) % HUES;
  if (typeof value === 'string') return value.length % HUES;
  return Math.floor(Math.random() * HUES);
}

/** Below this a mix carries no information, and the seed gives the hue. */
const FIRST_MIX = 8;
/** From here on a hue is too dark for a dark letter, and for a name on the dark ground. */
const DARK_HUES_FROM = { letter: 225, name: 215 };

const hueOf = (mix: number, seed?: number | string | null) =>
  mix < FIRST_MIX && seed !== undefined && seed !== null ? getProfileColourId(seed) : mix;

export function getProfileColours(mix?: number | null, seed?: number | string | null) {
  const hue = hueOf(mix ?? 0, seed);
  return {
    background: `hsl(${hue}, 100%, 60%)`,
    letter: `hsl(${hue}, 100%, ${hue < DARK_HUES_FROM.letter ? 12 : 96}%)`,
    /** For the person's name where it is written in their colour. */
    name: `hsl(${hue}, 100%, ${hue < DARK_HUES_FROM.name ? 60 : 75}%)`,
  };
}

/** The letter that stands for a person without a picture. */
export const formatAvatarText = (text?: string | null) => [...(text?.trim() ?? '')][0]?.toUpperCase() ?? '=';
