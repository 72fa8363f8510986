const HUES = 256;

/** The hue of a letter avatar, from 0 to 255. */
export function getProfileColourId(profileId?: number | string | null) {
  if (typeof profileId === 'number') return ((profileId % HUES) + HUES) % HUES;
  if (typeof profileId === 'string') return profileId.length % HUES;
  return Math.floor(Math.random() * HUES);
}
