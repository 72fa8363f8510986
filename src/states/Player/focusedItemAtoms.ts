import { atom } from 'jotai';

import type { PlayableItem } from './playlistItems';

/** The player carousel's list. */
export interface PlayableCarouselHandle {
  scrollToIndex(params: { index: number; animated?: boolean }): unknown;
}

export const PlayableCarouselScrollRefAtom = atom<PlayableCarouselHandle | null>(null);

/** The active track once the listener has stopped skipping, and whether that is still awaited. */
export const DebouncedFocusedPlayableItemAtom = atom<PlayableItem | null>(null);
export const IsDebouncingFocusedPlayableItemAtom = atom(false);
