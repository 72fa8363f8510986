import { atom } from 'jotai';

/** The pictures that go with shared links, from the remote configuration. */
export const MusicQuizShareImageAtom = atom<{ default: string | null; worldCup: string | null }>({
  default: null,
  worldCup: null,
});

/** The product's own handle on social media; null until it is known. */
export const ObluneSocialHandleAtom = atom<string | null>(null);
