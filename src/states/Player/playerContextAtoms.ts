import { atom } from 'jotai';

import { atomWithStorage } from '#/core/storage/atomWithStorage';
import { PlayerUtils } from './PlayerUtils';
import type { PlaylistItem } from './playlistItems';

export interface PlayerContextValue {
  playlist: PlaylistItem[];
  /** Counts tracks, with the walls spread out. */
  activePlayableIdx: number;
  gridId?: number;
  sourceScreen?: null;
}

const StoredContext = atomWithStorage<PlayerContextValue | null>('AudioPlayerContext', null);

/** The one record of what should play: the queue is rebuilt from it. Null when nothing has been played yet. */
export const PlayerContext = atom(
  (get) => {
    const context = get(StoredContext);
    return Array.isArray(context?.playlist) ? context : null;
  },
  (_get, set, context: PlayerContextValue | null) => set(StoredContext, context),
);

export const PlaylistAtom = atom((get) => get(PlayerContext)?.playlist ?? null);

export const FlattedPlaylistAtom = atom((get) => {
  const playlist = get(PlaylistAtom);
  return playlist && PlayerUtils.flatPlaylist(playlist);
});

export const ActivePlayableItemAtom = atom((get) => {
  const index = get(PlayerContext)?.activePlayableIdx;
  return index === undefined ? null : (get(FlattedPlaylistAtom)?.[index] ?? null);
});

export const IsActivePlayerItemDefinedAtom = atom((get) => get(ActivePlayableItemAtom) !== null);

export const ActivePlaylistIndexAtom = atom((get) => {
  const context = get(PlayerContext);
  return (
    context && PlayerUtils.getPlaylistIndexFromPlayableIndex(context.playlist, context.activePlayableIdx)
  );
});

const neighbourIndexesAtom = (read: typeof PlayerUtils.getNextIndexes) =>
  atom((get) => {
    const context = get(PlayerContext);
    const activePlaylistIdx = get(ActivePlaylistIndexAtom);
    if (!context || activePlaylistIdx === null) return null;
    return { activePlaylistIdx, ...read(context.playlist, context.activePlayableIdx) };
  });

export const AudioPlayerPreviousIndexesAtom = neighbourIndexesAtom(PlayerUtils.getPreviousIndexes);
export const AudioPlayerNextIndexesAtom = neighbourIndexesAtom(PlayerUtils.getNextIndexes);

export const ActivePlaylistItemAtom = atom((get) => {
  const index = get(ActivePlaylistIndexAtom);
  return index === null ? null : (get(PlaylistAtom)?.[index] ?? null);
});
