import { atom, type Atom } from 'jotai';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { atomsByKey } from '#/core/storage/atomsByKey';
import type { PlaybackReport } from '#/platform/audio';
import { isPlayableItem } from '#/transformers/item/itemTypes';
import { ActivePlayableItemAtom } from './playerContextAtoms';
import type { PlayableItem } from './playlistItems';

/** What the queue player reported last. */
export const PlaybackStateAtom = atom<PlaybackReport>({ state: 'none' });

/** Whether a track is wanted whose sound is still on its way. */
export const IsLoadingAtom = atom((get) => ['loading', 'buffering'].includes(get(PlaybackStateAtom).state));

/** Whether the queue plays, or will as soon as it can. */
export const PlayingStateAtom = atom(
  (get) => get(IsLoadingAtom) || get(PlaybackStateAtom).state === 'playing',
);

export type AwaitedTrack = Pick<PlayableItem, 'itemReleaseId'> & { hash?: string };

/** What was tapped, while something has to be read before it can play. */
export const AwaitedTrackAtom = atom<AwaitedTrack | null>(null);

/** Unlike `PlayingStateAtom` false while a track loads. */
export const getIsCurrentlyPlaying = () => AppAtomStore.get(PlaybackStateAtom).state === 'playing';

/** An atom for each track, so that a row of a list subscribes to its own track alone. */
function atomByHash<Value>(create: (hash: string | undefined) => Atom<Value>) {
  const atomOf = atomsByKey(create);
  return (item: unknown) => atomOf(isPlayableItem(item) ? (item as PlayableItem).hash : undefined);
}

export const IsPlayerItemFocusInPlayer = atomByHash((hash) =>
  atom((get) => hash !== undefined && get(ActivePlayableItemAtom)?.hash === hash),
);

/** For whoever knows nothing of a track but its release. */
export const IsReleasePlaying = atomsByKey((itemReleaseId: number | undefined) =>
  atom(
    (get) =>
      itemReleaseId !== undefined &&
      (get(AwaitedTrackAtom)?.itemReleaseId === itemReleaseId ||
        (get(ActivePlayableItemAtom)?.itemReleaseId === itemReleaseId && get(PlayingStateAtom))),
  ),
);

type PlayerItemStatus = 'playing' | 'paused' | 'inactive';

export const PlayerItemStatusInPlayer = atomByHash<PlayerItemStatus>((hash) =>
  atom((get) => {
    if (hash === undefined) return 'inactive';
    if (get(AwaitedTrackAtom)?.hash === hash) return 'playing';
    if (get(ActivePlayableItemAtom)?.hash !== hash) return 'inactive';
    return get(PlayingStateAtom) ? 'playing' : 'paused';
  }),
);
