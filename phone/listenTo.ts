import type { Phone } from './Phone';

export function listenTo(phone: Phone) {
  /** The files that are playing. */
  const sounding = () =>
    phone.players.filter(({ playing }) => playing).map(({ source }) => source?.split('/').pop());
  return {
    sounding,
    /** Waits until this track plays, and nothing else does. */
    hear: (track: number) => phone.until(`track ${track} alone`, () => sounding().join() === `${track}.mp3`),
  };
}
