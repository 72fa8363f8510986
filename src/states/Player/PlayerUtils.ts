import { isWellDefined } from '#/utils/ArrayUtils';
import {
  isPlayableGridItem,
  isPlayableTrackItem,
  isPlayerPlaylistGrid,
  type PlayableItem,
  type PlaylistItem,
} from './playlistItems';

const playablesOf = (entry: PlaylistItem): PlayableItem[] =>
  isPlayerPlaylistGrid(entry) ? entry.vinyls.filter(isWellDefined) : [entry];

const indexOrNull = (index: number) => (index < 0 ? null : index);

/**
 * A playlist's entries are tracks and walls. A playable index counts the tracks with the walls spread out, a playlist
 * index counts the entries.
 */
export const PlayerUtils = {
  flatPlaylist: (playlist: readonly PlaylistItem[]) => playlist.flatMap(playablesOf),

  /** The same playlist, with each of its tracks as `change` returns it. */
  mapPlayables: (
    playlist: readonly PlaylistItem[],
    change: <Item extends PlayableItem>(playable: Item) => Item,
  ): PlaylistItem[] =>
    playlist.map((entry) =>
      isPlayerPlaylistGrid(entry)
        ? { ...entry, vinyls: entry.vinyls.map((vinyl) => vinyl && change(vinyl)) }
        : change(entry),
    ),

  playableCount: (entry: PlaylistItem) => playablesOf(entry).length,

  getPlaylistIndexFromPlayableIndex(playlist: readonly PlaylistItem[], playableIdx: number | undefined) {
    if (playableIdx === undefined || playableIdx < 0) return null;
    let total = 0;
    return indexOrNull(playlist.findIndex((entry) => playableIdx < (total += playablesOf(entry).length)));
  },

  getPlayableIndexFromPlaylistIndex(playlist: readonly PlaylistItem[], playlistIdx: number) {
    if (playlistIdx < 0 || playlistIdx >= playlist.length) return null;
    return PlayerUtils.flatPlaylist(playlist.slice(0, playlistIdx)).length;
  },

  getFirstPlayable(entry: PlaylistItem): PlayableItem {
    const [first] = playablesOf(entry);
    if (!first) throw new Error('No player item found in playable item');
    return first;
  },

  /** On the last track the next one is the last itself; a single track has no next entry. */
  getNextIndexes(playlist: readonly PlaylistItem[], activePlayableIdx: number) {
    const playableIdx = Math.min(activePlayableIdx + 1, PlayerUtils.flatPlaylist(playlist).length - 1);
    const playlistIdx =
      playableIdx === 0 ? null : PlayerUtils.getPlaylistIndexFromPlayableIndex(playlist, playableIdx);
    return { playableIdx, playlistIdx };
  },

  getPreviousIndexes(playlist: readonly PlaylistItem[], activePlayableIdx: number) {
    const playableIdx = Math.max(activePlayableIdx - 1, 0);
    return {
      playableIdx,
      playlistIdx: PlayerUtils.getPlaylistIndexFromPlayableIndex(playlist, playableIdx),
    };
  },

  /** Finds a wall by its id, or by any track that hangs on it; a track by its release. */
  findPlaylistItemIndex(playlist: readonly PlaylistItem[], item: PlaylistItem | PlayableItem) {
    const matches = (entry: PlaylistItem) => {
      if (!isPlayerPlaylistGrid(entry)) {
        return (
          isPlayableTrackItem(entry) &&
          isPlayableTrackItem(item) &&
          entry.itemReleaseId === item.itemReleaseId
        );
      }
      if (isPlayerPlaylistGrid(item)) return entry.gridId === item.gridId;
      return (
        isPlayableGridItem(item) && entry.vinyls.some((vinyl) => vinyl?.itemReleaseId === item.itemReleaseId)
      );
    };
    return indexOrNull(playlist.findIndex(matches));
  },

  findPlayableItemIndex(playlist: readonly PlaylistItem[], item: PlayableItem) {
    const matches = (playable: PlayableItem) => {
      if (playable.itemReleaseId !== item.itemReleaseId) return false;
      if (isPlayableGridItem(playable)) return isPlayableGridItem(item) && playable.gridId === item.gridId;
      return isPlayableTrackItem(playable) && isPlayableTrackItem(item);
    };
    return indexOrNull(PlayerUtils.flatPlaylist(playlist).findIndex(matches));
  },
};
